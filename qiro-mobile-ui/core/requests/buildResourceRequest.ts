import type { ClientRequest } from '@zek/responsive-common-ui/host';
import { line } from '../../line.ts';
import { type ParametersOf, requestTable } from './requestTable.ts';
import type { ResourceKey } from './resources.ts';

/** A row of the table, once its parameters are known to fit it. */
interface Row {
  method?: 'POST' | 'PUT';
  url: (parameters: unknown) => string;
  data?: (parameters: unknown) => unknown;
  filename?: (parameters: unknown) => string;
  transform?: (reply: unknown) => unknown;
}

const rowOf = (key: ResourceKey) => requestTable[key] as Row;

/** The request with which a resource is asked for. */
export function buildResourceRequest<Key extends ResourceKey>(
  key: Key,
  ...[parameters]: ParametersOf<Key>
): ClientRequest {
  const { method, url, data, filename } = rowOf(key);
  const body = data?.(parameters);
  return {
    url: url(parameters),
    ...(method && { method }),
    ...(body !== undefined && { data: line.sendsBodiesAsGiven ? JSON.stringify(body) : body }),
    ...(filename && { responseType: 'arraybuffer', attributes: { filename: filename(parameters) } }),
  };
}

/** What the store keeps of a reply. */
export function transformReply(key: ResourceKey, reply: unknown): unknown {
  const { transform } = rowOf(key);
  return transform ? transform(reply) : reply;
}
