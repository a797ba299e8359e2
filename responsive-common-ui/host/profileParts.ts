/** Pieces from which the profiles of the micro-frontends' clients are put together. */

/** The time in base 32 and a random fraction in base 16, without their dots. */
export function generateId(): string {
  return `${Date.now().toString(32)}${Math.random().toString(16)}`.replaceAll('.', '');
}

/** JSON text, or an empty record where a request has no data. */
export function toJsonBody(data: unknown): unknown {
  return data === undefined || data === null ? {} : JSON.stringify(data);
}

/** The record that `text` holds as JSON; an empty one where it holds none. */
export function readHeaders(text: string | null): Record<string, string> {
  try {
    const headers: unknown = JSON.parse(text ?? '{}');
    return typeof headers === 'object' && headers !== null && !Array.isArray(headers)
      ? Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]))
      : {};
  } catch {
    return {};
  }
}
