import { betaBuild } from './build.ts';
import { type GcGridProps, Grid } from './grid/Grid.tsx';

export * from './index.tsx';

/** The data grid as the holdings summary has it. */
export default function GcGrid(props: GcGridProps) {
  return <Grid build={betaBuild} {...props} />;
}
