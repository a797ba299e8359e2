import type { Participant } from './participant.ts';

type PathNames<Path extends string> = Path extends `${infer First}/${infer Rest}`
  ? PathNames<First> | PathNames<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

export interface EndpointRequest<Name extends string = string> {
  /** The participant whose memory answers and changes. */
  participant: Participant;
  /** The decoded value at ":name" of the path. */
  path: (name: Name) => string;
  query: URLSearchParams;
  /** The request's JSON value; undefined where it has none. */
  body: unknown;
}

type Answer<Name extends string = string> = (request: EndpointRequest<Name>) => unknown;

/**
 * Method, service and path below the service's prefix: "GET shares /shares/:unitNumber/espp". What lies elsewhere
 * names no service, but its whole path: "POST /api.do".
 */
type EndpointPattern = `${'GET' | 'POST' | 'PUT' | 'DELETE'} ${`${string} ` | ''}/${string}`;

export interface Endpoint {
  method: string;
  segments: string[];
  answer: Answer;
}

/** Reads a table of endpoints. What an entry returns is the reply's payload; it refuses with `Refusal`. */
export function endpoints<Pattern extends EndpointPattern>(
  table: {
    [P in Pattern]: Answer<PathNames<P>>;
  },
): Endpoint[] {
  return Object.entries<Answer>(table).map(([pattern, answer]) => {
    const [method = '', ...place] = pattern.split(' ');
    const [path = '', service] = place.reverse();
    const prefix = service ? ['QIROVA', service, ':version'] : [];
    return { method, segments: [...prefix, ...path.split('/').slice(1)], answer };
  });
}

/** The values at the ":name" segments when `segments` fit the endpoint. */
export function matchPath(endpoint: Endpoint, segments: readonly string[]): Map<string, string> | undefined {
  if (endpoint.segments.length !== segments.length) return undefined;
  const values = new Map<string, string>();
  for (const [index, expected] of endpoint.segments.entries()) {
    const given = segments[index] ?? '';
    if (expected.startsWith(':')) values.set(expected.slice(1), given);
    else if (expected !== given) return undefined;
  }
  return values;
}

/** Ends a request with an error status and a message. */
export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** The record that was asked for, or a 404 that names it. */
export function found<Item>(record: Item | undefined, name: string): Item {
  if (record === undefined) throw new Refusal(404, `The services know no ${name}`);
  return record;
}

/** A member of a request's body as text; a body without it is refused. */
export function bodyText(body: unknown, member: string): string {
  const value = bodyMember(body, member);
  if (typeof value !== 'string' && typeof value !== 'number') throw lacks(member);
  return String(value);
}

/** A member of a request's body as a list; a body without it is refused. */
export function bodyList(body: unknown, member: string): unknown[] {
  const value = bodyMember(body, member);
  if (!Array.isArray(value)) throw lacks(member);
  return value;
}

export const bodyMember = (body: unknown, member: string): unknown =>
  typeof body === 'object' && body !== null ? Reflect.get(body, member) : undefined;

/** A member of a request's body as text, or nothing where it is null or absent. */
export const optionalText = (body: unknown, member: string): string | undefined => {
  const value = bodyMember(body, member);
  return value === undefined || value === null ? undefined : String(value);
};

const lacks = (member: string) => new Refusal(400, `The request's body lacks "${member}"`);
