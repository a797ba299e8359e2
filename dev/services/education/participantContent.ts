/*
 * Answers the requests about one participant by reading and changing the learner record kept with
 * that participant. Each operation takes the learner and a body, and two ways lead to it: the
 * endpoints with addresses of their own, mostly through `answerWith`, and "/api.do", which looks
 * the operation up by an address inside the body. Both work on the same record, so what is saved
 * one way can be read the other way.
 */
import { bodyMember, bodyText, endpoints, Refusal } from '../endpoint.ts';
import type { Participant } from '../participant.ts';
import { advisorSummary } from './advisor.ts';
import type { Learner } from './learner.ts';

/**
 * What an operation returns becomes the reply's payload; changes are made in the learner itself.
 */
type Operation = (learner: Learner, body: unknown) => unknown;

const readSettings: Operation = ({ settings }) => settings;

/**
 * The settings and advisors aren't part of this answer; they have operations of their own. Award
 * ids go out wrapped, "RSA" as { name: 'RSA' }.
 */
const readLearner: Operation = ({ maskedParticipantId, lastLogin, awards, orgId, ...learner }) => ({
  participantInfo: { maskedParticipantId, lastLogin },
  orgId,
  awards: awards.map((name) => ({ name })),
  interactions: learner.interactions,
  bookmarks: learner.bookmarks,
  hiddenQuickTourElements: learner.hiddenQuickTourElements,
  achievedTrophies: learner.achievedTrophies,
});

const addInteraction: Operation = (learner, body) => {
  // The members are read before the push takes place, so a body that lacks one is refused with 400
  // and leaves the list as it was. Repeated interactions are appended, not merged.
  learner.interactions.push({
    id: bodyText(body, 'id'),
    interactionTimestamp: Number(bodyText(body, 'interactionTimestamp')),
    maskedParticipantId: bodyText(body, 'maskedParticipantId'),
  });
  return true;
};

const addBookmark: Operation = (learner, body) => {
  // Doesn't look for an earlier bookmark with the same id; that check belongs to `toggleBookmark`.
  learner.bookmarks.push({
    maskedParticipantId: bodyText(body, 'maskedParticipantId'),
    dateSaved: Number(bodyText(body, 'dateSaved')),
    id: bodyText(body, 'id'),
  });
  return true;
};

const deleteBookmark: Operation = (learner, body) => {
  // Compares ids only, so `dateSaved` plays no part and all bookmarks with the id go. An unknown
  // id changes nothing and is still answered with true. The list is replaced rather than emptied
  // in place, so a reference taken earlier keeps the old entries.
  learner.bookmarks = learner.bookmarks.filter(({ id }) => id !== bodyText(body, 'id'));
  return true;
};

/** The request that saves a bookmark is also the one that removes it. */
const toggleBookmark: Operation = (learner, body) =>
  learner.bookmarks.some(({ id }) => id === bodyMember(body, 'id'))
    ? deleteBookmark(learner, body)
    : addBookmark(learner, body);

const hideQuickTour: Operation = (learner, body) => {
  learner.hiddenQuickTourElements.push({
    maskedParticipantId: bodyText(body, 'maskedParticipantId'),
    screenName: bodyText(body, 'screenName'),
  });
  return true;
};

const addTrophy: Operation = (learner, body) => {
  // Levels add up as separate entries; an earlier trophy for the same screen isn't replaced.
  learner.achievedTrophies.push({
    screenName: bodyText(body, 'screenName'),
    trophyLevel: bodyText(body, 'trophyLevel'),
    receivingTimestamp: Number(bodyText(body, 'receivingTimestamp')),
  });
  return true;
};

const answerWith =
  (operation: Operation) =>
  ({ participant, body }: { participant: Participant; body: unknown }) =>
    operation(participant.learner, body);

/** What the older web application passes on, by the address in the request's body. */
const RELAYED: Readonly<Record<string, Operation>> = {
  '/v1/participantContent/getParticipantInfoAggregated': readLearner,
  '/v1/participantContent/company/companySettings': readSettings,
  '/v1/participantContent/progress/addParticipantInteraction': addInteraction,
  '/v1/participantContent/bookmarks/addParticipantBookmark': addBookmark,
  '/v1/participantContent/bookmarks/deleteParticipantBookmark': deleteBookmark,
  '/v1/participantContent/quicktour/hideQuickTourElement': hideQuickTour,
  '/v1/participantContent/trophies/addParticipantTrophy': addTrophy,
  '/participant-action/advisor-summary': ({ advisors }) => advisorSummary(advisors),
  '/participant-action/email-attachment': (_, body) => bodyText(body, 'emailTo') !== '',
};

/**
 * Here a POST to bookmarks toggles, whereas the older application has one address to add and one
 * to delete. The DELETE entry wraps the id from the path into a small body, so that it can share
 * `deleteBookmark`.
 */
export const participantContentEndpoints = endpoints({
  'GET participant-content /participant-content/company-settings': answerWith(readSettings),
  'GET participant-content /participant-content/participant-info-aggregated': answerWith(readLearner),
  'POST participant-content /participant-content/interactions': answerWith(addInteraction),
  'POST participant-content /participant-content/bookmarks': answerWith(toggleBookmark),
  'DELETE participant-content /participant-content/bookmarks/:id': ({ participant, path }) =>
    deleteBookmark(participant.learner, { id: path('id') }),
  'POST participant-content /participant-content/hidden-quicktour-elements': answerWith(hideQuickTour),
  'POST participant-content /participant-content/trophies': answerWith(addTrophy),

  'POST /api.do': ({ participant, body }) => {
    const address = bodyText(body, 'requestUri');
    const operation = RELAYED[address];
    // An address outside the table ends in a 404 that names it, before the inner body is parsed.
    if (!operation) throw new Refusal(404, `The older web application passes nothing on to ${address}`);
    // The inner body is JSON inside a text and so needs a second parse. Anything but a text counts
    // as no body: reading still works, while adding is refused with 400 for the first member it
    // lacks.
    const text = bodyMember(body, 'body');
    return operation(participant.learner, typeof text === 'string' ? JSON.parse(text) : undefined);
  },
  'POST /refreshToken.do': () => true,
});
