import { type ChartState, createState, toItem } from './ChartState.ts';
import { Dispatcher } from './Dispatcher.ts';
import { accessor } from './settings.ts';

/** An element chosen by a drawing toolkit, perhaps with data bound to it. */
export interface Selection {
  node: () => Element | null;
  datum?: () => unknown;
}

/**
 * Adds an ability to a chart: it takes part in the drawing through `phases` ("preInit", "init", "preUpdate" and
 * "update"), and may add settings to the chart.
 */
export interface Feature {
  (chart: Component, phases: Dispatcher, state: ChartState): void;
  featureName?: string;
  /** Its wanted place among the features. */
  index?: number;
  dispose?: () => void;
}

/** A feature under the name by which charts use it. */
export const defineFeature = (
  featureName: string,
  add: (chart: Component, phases: Dispatcher, state: ChartState) => void,
): Feature => Object.assign(add, { featureName });

type Data = readonly unknown[];
type FeatureRequest = string | Feature | { feature: string | Feature; name?: string; index?: number };
type FeatureCallback = (feature: Feature) => void;

/** A chart without features. Operations return the chart, so that calls can be chained. */
export interface Component {
  (input?: Data | Selection): this;
  /** Draws now. */
  forceUpdate(data?: Data): this;
  /** Draws with the next turn of the event loop, once for all that was asked until then. */
  update(data?: Data): this;
  lazyUpdate(data?: Data): this;
  /** Draw as `forceUpdate` and `update` do, but from an empty element. */
  redraw(data?: Data): this;
  lazyRedraw(data?: Data): this;
  use(requests: FeatureRequest | FeatureRequest[], callback?: FeatureCallback): this;
  unuse(names: string | string[]): this;
  using(): string[];
  using(name: string): this | Feature;
  using(name: string, callback: FeatureCallback): this;
  on(event: string, handler: (...values: never[]) => void): this;
  emit(event: string, ...values: unknown[]): Dispatcher;
}

/** The makers of features by their names. */
const features: Record<string, () => Feature> = {};

/** A chart on an element, which is a selector's or a drawing toolkit's. */
export function component(selector: string | Selection): Component {
  const phases = new Dispatcher();
  const state = createState();
  let place = selector;
  let used: { name: string; feature: Feature }[] = [];
  let isInitialised = false;
  let pending: { data?: Data; isRedraw: boolean } | null = null;

  function draw(data?: Data, isRedraw = false): Component {
    if (data) state.data = data.map(toItem);
    const element = typeof place === 'string' ? document.querySelector(place) : place.node();
    if (!(element instanceof HTMLElement)) return chart;
    if (isRedraw || element !== state.element) isInitialised = false;
    state.element = element;
    if (!isInitialised && used.length > 0) {
      phases.call('preInit', chart);
      element.replaceChildren();
      phases.call('init', chart);
      isInitialised = true;
    }
    phases.call('preUpdate', chart);
    phases.call('update', chart);
    return chart;
  }

  function schedule(data?: Data, isRedraw = false): Component {
    if (!pending) {
      setTimeout(() => {
        const request = pending;
        pending = null;
        draw(request?.data, request?.isRedraw);
      });
    }
    pending = { data: data ?? pending?.data, isRedraw: isRedraw || (pending?.isRedraw ?? false) };
    return chart;
  }

  function addFeature(request: FeatureRequest, callback?: FeatureCallback) {
    const { feature: wanted, name, index } = typeof request === 'object' ? request : { feature: request };
    const make = typeof wanted === 'string' ? features[wanted] : undefined;
    const feature = make ? make() : wanted;
    if (typeof feature !== 'function') throw new Error('Expected a function, string or object.');
    if (make) callback?.(feature);

    const entry = { name: name ?? feature.featureName ?? feature.name, feature };
    const position = used.findIndex((other) => other.name === entry.name);
    const wantedPosition = index || feature.index;
    if (position >= 0) used[position] = entry;
    else if (wantedPosition) used.splice(Math.max(0, wantedPosition), 0, entry);
    else used.push(entry);
    feature(chart, phases, state);
  }

  function unuse(names: string | string[]): Component {
    const removed = new Set([names].flat());
    for (const { name, feature } of used) {
      if (!removed.has(name)) continue;
      phases.off(name);
      feature.dispose?.();
    }
    used = used.filter(({ name }) => !removed.has(name));
    isInitialised = false;
    return schedule();
  }

  function using(): string[];
  function using(name: string): Component | Feature;
  function using(name: string, callback: FeatureCallback): Component;
  function using(name?: string, callback?: FeatureCallback) {
    if (name === undefined) return used.map((entry) => entry.name);
    const feature = used.find((entry) => entry.name === name)?.feature;
    if (feature && !callback) return feature;
    if (feature) callback?.(feature);
    return schedule();
  }

  function callChart(input?: Data | Selection): Component {
    if (!input || !('node' in input)) return draw(input);
    place = input;
    const data = input.datum?.();
    return draw(Array.isArray(data) ? data : undefined);
  }

  const chart: Component = Object.assign(callChart, {
    forceUpdate: (data?: Data) => draw(data),
    update: (data?: Data) => schedule(data),
    lazyUpdate: (data?: Data) => schedule(data),
    redraw: (data?: Data) => draw(data, true),
    lazyRedraw: (data?: Data) => schedule(data, true),
    use(requests: FeatureRequest | FeatureRequest[], callback?: FeatureCallback) {
      for (const request of [requests].flat()) addFeature(request, callback);
      isInitialised = false;
      return schedule();
    },
    unuse,
    using,
    on(event: string, handler: (...values: never[]) => void) {
      state.externalDispatch.on(event, handler);
      return chart;
    },
    emit(event: string, ...values: unknown[]) {
      state.externalDispatch.call(event, chart, ...values);
      return state.externalDispatch;
    },
  });
  return chart;
}
component.features = features;
component.accessor = accessor;
