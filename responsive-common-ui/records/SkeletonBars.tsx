import { SkeletonPreloader } from '../components/loading/SkeletonPreloader.tsx';

/** The size of a bar and the space below it, in px. */
export type SkeletonBar = readonly [width: number, height: number, below: number];

/** Stand in for the lines of a row while it loads. */
export const SkeletonBars = ({ bars }: { bars: readonly SkeletonBar[] }) =>
  bars.map(([width, height, marginBottom], index) => (
    <SkeletonPreloader
      key={index}
      style={{ width, maxWidth: '100%', height, marginBottom, borderRadius: 3 }}
    />
  ));
