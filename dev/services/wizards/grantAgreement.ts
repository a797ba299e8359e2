/*
 * Mock replies for accepting or declining a grant: the agreement text with its button codes, a
 * summary of the grant, and the action itself. Each handler finds the award from the participant
 * and the grant id in the path. The action stores its outcome in the award's status and replies
 * with the participant's email.
 */
import { thisYear } from '../dates.ts';
import { endpoints } from '../endpoint.ts';
import { findAward } from '../holdings/endpoints.ts';

/**
 * Built once at load; the index counts from 0, so the headings run from "1. Terms" to "8. Terms".
 */
const AGREEMENT = `<p>This agreement is made between <b>Aldermoor Group</b> and the participant. By accepting it, the
participant agrees to the <a href="/agreement?vplnId=4711">plan document</a> and the
<a href="/agreement?vplnId=4712">prospectus</a>.</p>${Array.from(
  { length: 8 },
  (_, index) =>
    `<h3>${index + 1}. Terms</h3><p>The award vests in equal yearly parts as long as the participant is employed by
the company or one of its subsidiaries. What has not vested when the employment ends is forfeited.</p>`,
).join('')}`;

export const grantAgreementEndpoints = endpoints({
  'GET agreements /agreements/grants/:grantId': ({ participant, path }) => {
    findAward(participant, path('grantId'));
    return {
      agreementText: AGREEMENT,
      esignatureFullName: participant.profile.fullName,
      declineAllowed: true,
      acceptButtonCode: '1',
      declineButtonCode: '2',
    };
  },
  'GET grants /grants/summary/:grantId': ({ participant, path }) => {
    const { award, granted } = findAward(participant, path('grantId'));
    // A missing price goes out as 0 and a missing expiration as null. The last accept date lies in
    // the year after thisYear.
    return {
      id: award.id,
      product: award.product,
      planCode: award.planCode,
      granted,
      unitPrice: award.grantPrice ?? 0,
      grantDate: award.grantDate,
      expirationDate: award.expirationDate ?? null,
      lastAcceptDate: [thisYear + 1, 1, 31],
    };
  },
  'PUT agreements /agreements/grants/:grantId/action/:action': ({ participant, path }) => {
    const { award } = findAward(participant, path('grantId'));
    // Any action but exactly "ACCEPT" declines; "accept" would give DECLINED.
    award.status = path('action') === 'ACCEPT' ? 'ACCEPTED' : 'DECLINED';
    return { address: participant.email };
  },
});
