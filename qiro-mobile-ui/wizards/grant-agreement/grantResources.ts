import { isRecord } from '@zek/responsive-common-ui/host';
import { readRecord, readText } from '@zek/responsive-common-ui/resources';
import { encodePath as path } from '#core/general/encodePath.ts';
import { get, put } from '#core/general/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/general/services.ts';
import { createAppResources, sendRequest } from '#core/store/resources.ts';
import { type OgcAction, readAgreement } from './grantAgreement.ts';

interface Grant {
  grantId: string;
}

/** What the wizard shows of a grant. */
export const { useResource: useGrantResource } = createAppResources({
  OGC_AGREEMENTS_GRANTS: {
    request: ({ grantId }: Grant) => get(prefix.agreements + path`/agreements/grants/${grantId}`),
    read: readAgreement,
    isAlwaysFresh: true,
  },
  OGC_GRANTS_SUMMARY: {
    request: ({ grantId }: Grant) => get(prefix.grants + path`/grants/summary/${grantId}`),
    read: (reply: unknown) => readRecord(reply),
    initial: {},
    isAlwaysFresh: true,
  },
});

/** Hands in what the participant has decided, and tells the address to which the service writes about it. */
export async function decide(grantId: string, action: OgcAction): Promise<{ address: string }> {
  const { data } = await sendRequest(
    put(prefix.agreements + path`/agreements/grants/${grantId}/action/${action}`),
  );
  return { address: readText(isRecord(data) ? data.address : '') };
}
