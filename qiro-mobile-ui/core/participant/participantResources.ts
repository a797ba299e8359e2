import { readCode, readNumber, readRecordIfAny, readText } from '@zek/responsive-common-ui/resources';
import { get, listOf, readRecords, withMembers } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';

function readParticipant(reply: unknown) {
  const participant = readRecordIfAny(reply);
  return withMembers(participant, {
    ticker: readCode(participant.ticker),
    preferredCurrency: readCode(participant.preferredCurrency),
    /** Services may have nothing to say of the participant. */
    isKnown: Object.keys(participant).length > 0,
  });
}

export const participantResources = {
  PARTICIPANT_SUMMARY: {
    request: () => get(`${prefix.participants}/participants/participant-summary`),
    read: readParticipant,
    initial: readParticipant({}),
  },
  CURRENCY_SUMMARY: listOf(
    () => get(`${prefix.platformServices}/platform-services/platform-currency-summary`),
    (reply) =>
      readRecords(reply).map(({ code, exchangeRate, name }) => ({
        code: readText(code),
        /** US dollars for one unit of the currency. */
        exchangeRate: readNumber(exchangeRate) ?? 0,
        /** Such as "EUR - Euro". */
        name: readText(name),
      })),
  ),
  ASSET_SUMMARY_VALUE: {
    request: () => get(`${prefix.assetSummary}/asset-summary/asset-value`),
    read(reply: unknown) {
      // Whoever has no value on file still sees what they hold.
      const { todayValue, startModel } = readRecordIfAny(reply);
      return {
        /** In US dollars. */
        todayValue: readNumber(todayValue),
        /** Whether the participant may try out a transaction. */
        startModel: startModel === true,
      };
    },
    initial: { todayValue: undefined, startModel: false },
  },
};
