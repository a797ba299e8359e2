import type { Component } from './component.ts';

/** A function that gives a value, and with an argument replaces it. */
export interface Accessor<Value, Owner> {
  (): Value;
  (next: Value): Owner;
}

/** Makes such a function around a first value. */
export function accessor<Value>(initial: Value): Accessor<Value, Value> {
  let value = initial;
  return (...next: [Value?]) => {
    if (next.length > 0) value = next[0] as Value;
    return value;
  };
}

/** A setting of a chart, which is drawn again when it changes. */
export function setting<Value>(
  chart: Component,
  initial: Value,
  change: 'lazyUpdate' | 'lazyRedraw' = 'lazyUpdate',
): Accessor<Value, Component> {
  const value = accessor(initial);
  function access(): Value;
  function access(next: Value): Component;
  function access(...next: [Value?]) {
    if (next.length === 0) return value();
    value(next[0] as Value);
    return chart[change]();
  }
  return access;
}

type Read = (datum: unknown, index: number) => unknown;

/** How a datum is read: by the name of a field or by a function. */
export type Reader = string | Read;

export function readerOf(reader: Reader): Read {
  if (typeof reader === 'function') return reader;
  if (typeof reader !== 'string') throw new Error('Expected a function or string.');
  return (datum) => (datum as Readonly<Record<string, unknown>> | null)?.[reader];
}

/** Reads the field at a position, for callers that name none. */
export const readField =
  (position: number): Read =>
  (datum) =>
    Object.values(datum ?? {})[position];
