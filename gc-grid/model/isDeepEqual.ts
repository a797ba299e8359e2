import { isRecord } from './record.ts';

/**
 * Whether two values say the same. Functions and drawn elements do not count: callers make them anew at each
 * drawing.
 */
export function isDeepEqual(one: unknown, other: unknown, seen = new Set<unknown>()): boolean {
  if (Object.is(one, other) || seen.has(one)) return true;
  if (typeof one === 'function' || typeof other === 'function') return typeof one === typeof other;
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((item, index) => isDeepEqual(item, other[index], seen));
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (!isRecord(one) || !isRecord(other)) return false;
  if ('$$typeof' in one && '$$typeof' in other) return true;
  seen.add(one);
  const names = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...names].every((name) => isDeepEqual(one[name], other[name], seen));
}
