import { type Component, component, type Selection } from './component.ts';
import { divider } from './features/divider.ts';
import { donut } from './features/donut.ts';
import { label } from './features/label.ts';
import { pie } from './features/pie.ts';
import { scaffold } from './features/scaffold.ts';
import { selectable } from './features/selectable.ts';
import { tooltips } from './features/tooltips.ts';
import type { TooltipPosition } from './placeTooltip.ts';
import type { Accessor, Reader } from './settings.ts';
import './pie-chart.css';

Object.assign(component.features, { scaffold, pie, tooltips, label, donut, divider, selectable });

/** A pie chart with the settings that its features add. Those of a feature are there once it is in use. */
export interface PieChart extends Component {
  colorPalette: Accessor<readonly string[], PieChart>;
  enterAnimation: Accessor<boolean, PieChart>;
  category: Accessor<Reader, PieChart>;
  value: Accessor<Reader, PieChart>;
  key: Accessor<Reader | undefined, PieChart>;
  tooltipRenderer(renderer: Reader, wantsSegment?: boolean): PieChart;
  tooltipPosition: Accessor<TooltipPosition, PieChart>;
  radius: Accessor<number | undefined, PieChart>;
  label: Accessor<() => unknown, PieChart>;
  selectedIndices: Accessor<number[], PieChart>;
  toggleIndex(index: number): PieChart;
}

/** A pie chart on an element. It draws when it is given its data. */
export const pieChart = (selector: string | Selection) =>
  component(selector).use(['scaffold', 'pie']) as PieChart;

declare global {
  /** What the firm's own scripts offer each other on a page. */
  var kol: Record<string, unknown> | undefined;
}

globalThis.kol = Object.assign(globalThis.kol ?? {}, { pieChart, component });
