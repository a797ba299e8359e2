import { Dispatcher } from './Dispatcher.ts';

/** An item of a chart: a caller's datum and, once it is laid out, its segment. Angles run clockwise from the top. */
export interface PieSegment {
  data: unknown;
  startAngle: number;
  endAngle: number;
  midAngle: number;
  /** Its share of the sum of all amounts, whatever their signs. */
  percentage: number;
  color: string;
  index: number;
  /** Its outer radius, where it differs from the chart's. */
  radius?: number;
  selected?: boolean;
  /** The element that shows it. */
  group?: SVGGElement;
}

/** What the features of one chart share. */
export interface ChartState {
  element: HTMLElement | null;
  data: PieSegment[];
  externalDispatch: Dispatcher;
  width: number;
  height: number;
  radius: number;
  /** The radius of the hole; absent in a chart without one. */
  innerRadius?: number;
  svg?: SVGSVGElement;
  /** Drawn around the middle of the chart. */
  chartGroup?: SVGGElement;
  pieGroup?: SVGGElement;
  colors: readonly string[];
  categoryAccessor: (datum: unknown, index: number) => unknown;
  valueAccessor: (datum: unknown, index: number) => unknown;
}

export const createState = (): ChartState => ({
  element: null,
  data: [],
  externalDispatch: new Dispatcher(),
  width: 0,
  height: 0,
  radius: 0,
  colors: [],
  categoryAccessor: () => undefined,
  valueAccessor: () => undefined,
});

/** A datum before it is laid out. */
export const toItem = (data: unknown, index: number): PieSegment => ({
  data,
  index,
  startAngle: 0,
  endAngle: 0,
  midAngle: 0,
  percentage: 0,
  color: '',
});

/** Where a point lies, seen from the middle of the chart. */
export const pointAt = (angle: number, distance: number) => ({
  x: Math.sin(angle) * distance,
  y: -Math.cos(angle) * distance,
});
