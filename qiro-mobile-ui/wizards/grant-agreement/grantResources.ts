/*
 * Reads the agreement and the summary of a grant, and sends the decision about it. The two reads
 * are resources keyed by the grant's id, which the steps share through one set of records. The
 * decision is a plain request instead, which the wizard wraps in its submission to follow its
 * progress.
 */
import { isRecord } from '@zek/responsive-common-ui/host';
import { readRecord, readText } from '@zek/responsive-common-ui/resources';
import { sendRequest } from '#core/requests/client.ts';
import { encodePath as path } from '#core/requests/encodePath.ts';
import { get, put, withoutPadding } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { createAppResources } from '#core/resources.ts';
import { useServerTexts } from '../frame/sharedResources.ts';
import { type OgcAction, readAgreement } from './grantAgreement.ts';

interface Grant {
  grantId: string;
}

const { useResource } = createAppResources({
  OGC_AGREEMENTS_GRANTS: {
    request: ({ grantId }: Grant) => get(prefix.agreements + path`/agreements/grants/${grantId}`),
    read: readAgreement,
    isAlwaysFresh: true,
  },
  OGC_GRANTS_SUMMARY: {
    // The summary starts as an empty record, so its fields can be drawn at once. The agreement has
    // no such start: its absence keeps the first step incomplete.
    request: ({ grantId }: Grant) => get(prefix.grants + path`/grants/summary/${grantId}`),
    read: (reply: unknown) => withoutPadding(readRecord(reply)),
    initial: {},
    isAlwaysFresh: true,
  },
});

/** What the wizard shows of a grant: asked for once, however often its steps change. */
export function useGrantRecords(grantId: string) {
  return {
    serverTexts: useServerTexts('newogc'),
    agreement: useResource('OGC_AGREEMENTS_GRANTS', { grantId }),
    summary: useResource('OGC_GRANTS_SUMMARY', { grantId }),
  };
}

export type GrantRecords = ReturnType<typeof useGrantRecords>;

/** Hands in what the participant has decided, and tells the address to which the service writes about it. */
export async function decide(grantId: string, action: OgcAction): Promise<{ address: string }> {
  const { data } = await sendRequest(
    put(prefix.agreements + path`/agreements/grants/${grantId}/action/${action}`),
  );
  // A reply without a record still counts as a decision. The address is then empty, and the
  // success screen leaves out its subtitle.
  return { address: readText(isRecord(data) ? data.address : '') };
}
