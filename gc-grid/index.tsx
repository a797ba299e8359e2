/*
 * Makes the grid available to callers, bound to the current build, and loads its styles along with
 * it.
 */
import './grid.css';
import { currentBuild } from './build.ts';
import { type GcGridProps, Grid } from './grid/Grid.tsx';

export { DefaultCell, type DefaultCellProps } from './cells/DefaultCell.tsx';
export type { DownloadCallback, DownloadRequest } from './download/renderDownload.ts';
export type { DownloadGetter, GcGridProps } from './grid/Grid.tsx';
export type { CellRenderer, GcGridColumn, GcGridRecord } from './model/record.ts';

/** The data grid. */
export default function GcGrid(props: GcGridProps) {
  // The props are spread last, so a build among them would replace currentBuild.
  return <Grid build={currentBuild} {...props} />;
}
