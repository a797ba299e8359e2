/**
 * An id as one segment of a path, in the app as for a service. Encrypted ids may hold a slash, which would otherwise
 * start a further segment; their closing "==" stays as it came.
 */
export const pathSegment = (id: string | number) => String(id).replace(/[\\/?#%\s]/g, encodeURIComponent);

/** What a part of an address stands for, such as "was kostet" for "was%20kostet". A bare "%" stands for itself. */
export function decodeSegment(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** Whether a segment is "." or "..": an id like that would lead a request to another address. */
export const hasDotSegment = (path: string): boolean =>
  /(^|[\\/])(\.|%2e){1,2}([\\/]|$)/i.test(path.replace(/[?#].*/s, ''));
