import { joinRecords, readText } from '@zek/responsive-common-ui/resources';
import { useResource } from '#core/resources.ts';
import { planTexts } from '../frame/planTexts.ts';
import { useServerTexts } from '../frame/sharedResources.ts';
import { useParticipant } from '../frame/useParticipant.ts';
import { useWizardIds } from '../frame/useWizardAddress.ts';
import type { OfferingPeriodKey } from './esppRecords.ts';
import { useEsppResource } from './esppResources.ts';

/** The offering period that the address names, by its own key or by a lot of shares that was bought in it. */
function useAddressedPeriod(): { unitNumber: string | undefined; key: OfferingPeriodKey | null } {
  const [way, first = '', offeringPeriodId = '', purchaseDate = ''] = useWizardIds();
  return way === 'byId'
    ? { unitNumber: first, key: null }
    : { unitNumber: undefined, key: { planId: first, offeringPeriodId, purchaseDate } };
}

/** What the services say of the election that the address names. */
export function useEsppRecords(isStart: boolean) {
  const { unitNumber, key } = useAddressedPeriod();
  const currencies = useResource('CURRENCY_SUMMARY');
  const participant = useParticipant();
  const company = useEsppResource('COMPANY_SUMMARY');
  const share = useEsppResource('SHARE_DETAIL', unitNumber ? { unitNumber } : null);
  const periodKey = key ?? share.data;
  const period = useEsppResource('ELIGIBLE_OFFERING_PERIOD', periodKey);
  const details = useEsppResource('ESPP_ELECTION_DETAILS', periodKey);
  const plan = useEsppResource('PLAN_CONFIGS', periodKey && { planId: periodKey.planId });
  const serverTexts = useServerTexts('notification', 'orderentryagreements');

  const all = joinRecords(company, share, period, details, plan, currencies, participant, serverTexts);
  const texts = planTexts(serverTexts.data);
  const shown = [company, period, details, plan, serverTexts];
  // The first page shows without the participant, whose record says whether the later ones may be opened.
  const awaited = unitNumber ? all : joinRecords(...shown, ...(isStart ? [] : [participant]));
  return {
    periodKey: period.data.id ?? periodKey ?? null,
    period: period.data,
    onFile: details.data,
    plan: plan.data,
    companyName: company.data?.name ?? '',
    /** The name in which shares are registered. */
    nameOnCertificate: details.data.nameOnCertificate || readText(participant.data.fullName),
    /** The services send an empty text for those who are. Where they send nothing, nobody knows. */
    isEmployed: participant.data.terminationDate === '',
    serverTexts: serverTexts.data,
    texts,
    /** A text that only the plan words. Places in it are marked like "{0}". */
    wording: (key: string, values?: Readonly<Record<string, string | number>>) =>
      texts.code(key, undefined, values),
    isLoading: awaited.isLoading,
    // A failure is told at once, also while the currencies are still on their way.
    hasFailed: awaited.hasFailed || all.hasFailed,
    reload: all.reload,
  };
}

export type EsppRecords = ReturnType<typeof useEsppRecords>;
