import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { readNumber, readPart, readRecord, readRows, readText } from '@zek/responsive-common-ui/resources';

/** Who learns, and what they have read, saved, hidden and earned. */
export interface Participant {
  maskedParticipantId: string;
  /** The visit before this one, in milliseconds; 0 where the services know none. */
  lastLogin: number;
  orgId: string;
  /** The ids of the award types that the participant holds. */
  awards: readonly string[];
  /** The articles that were read. */
  interactions: readonly Interaction[];
  bookmarks: readonly Bookmark[];
  hiddenQuickTourElements: readonly HiddenQuickTourElement[];
  achievedTrophies: readonly Trophy[];
}

export interface Interaction {
  /** The id of the article. */
  id: string;
  interactionTimestamp: number;
  maskedParticipantId: string;
}

export interface Bookmark {
  maskedParticipantId: string;
  dateSaved: number;
  /** The id of the article. */
  id: string;
}

export interface HiddenQuickTourElement {
  maskedParticipantId: string;
  /** The id of the dashboard whose quick tour stays away. */
  screenName: string;
}

/** Bronze, silver and gold, in the order in which they are earned. */
export const TROPHY_LEVELS = ['LEVEL_1', 'LEVEL_2', 'LEVEL_3'] as const;

export type TrophyLevel = (typeof TROPHY_LEVELS)[number];

export interface Trophy {
  /** The id of the award type. */
  screenName: string;
  trophyLevel: TrophyLevel;
  receivingTimestamp: number;
  /** It was earned just now, and the participant has not been told yet. */
  isNew?: boolean;
}

/** A moment in milliseconds; 0 for what is none. */
function readTime(value: unknown): number {
  const time = readNumber(value) ?? 0;
  return Number.isNaN(new Date(time).getTime()) ? 0 : time;
}

/** Reads what the services know. A missing list is empty, except that the portal cannot start without the awards. */
export function readParticipant(reply: unknown): Participant {
  const row = readRecord(reply);
  if (!Array.isArray(row.awards)) throw new TypeError('The participant has no list of awards');
  const { maskedParticipantId, lastLogin } = readPart(row.participantInfo);
  return {
    maskedParticipantId: readText(maskedParticipantId),
    lastLogin: readTime(lastLogin),
    orgId: readText(row.orgId),
    awards: readRows(row.awards).map(({ name }) => readText(name)),
    interactions: readRows(row.interactions).map((interaction) => ({
      id: readText(interaction.id),
      interactionTimestamp: readTime(interaction.interactionTimestamp),
      maskedParticipantId: readText(interaction.maskedParticipantId),
    })),
    bookmarks: readRows(row.bookmarks).map((bookmark) => ({
      maskedParticipantId: readText(bookmark.maskedParticipantId),
      dateSaved: readTime(bookmark.dateSaved),
      id: readText(bookmark.id),
    })),
    hiddenQuickTourElements: readRows(row.hiddenQuickTourElements).map((hidden) => ({
      maskedParticipantId: readText(hidden.maskedParticipantId),
      screenName: readText(hidden.screenName),
    })),
    achievedTrophies: readRows(row.achievedTrophies).flatMap((trophy) => {
      // A trophy of another level has neither picture nor name.
      const trophyLevel = TROPHY_LEVELS.find((level) => level === trophy.trophyLevel);
      if (!trophyLevel) return [];
      return {
        screenName: readText(trophy.screenName),
        trophyLevel,
        receivingTimestamp: readTime(trophy.receivingTimestamp),
      };
    }),
  };
}

export const fetchParticipantSuccess = createAction<Participant>('FETCH_PARTICIPANT_SUCCESS');
export const articleWasRead = createAction<Interaction>('READ_ARTICLE');
export const articleWasSaved = createAction<Bookmark>('FAVOURITE_ARTICLE');
export const articleWasUnsaved = createAction<Bookmark>('UNFAVOURITE_ARTICLE');
export const quickTourWasHidden = createAction<HiddenQuickTourElement>('HIDE_QUICKTOUR_PERMANENTLY');
export const trophyWasEarned = createAction<Trophy>('ADD_TROPHY_SUCCESS');
/** The participant has been told of the new trophies. */
export const trophiesWereSeen = createAction('REMOVE_NEWTROPHIES_SUCCESS');

const nobody: Participant = {
  maskedParticipantId: '',
  lastLogin: 0,
  orgId: '',
  awards: [],
  interactions: [],
  bookmarks: [],
  hiddenQuickTourElements: [],
  achievedTrophies: [],
};

export function participant(state: Participant = nobody, action: UnknownAction): Participant {
  if (fetchParticipantSuccess.match(action)) return action.payload;
  if (articleWasRead.match(action))
    return { ...state, interactions: [...state.interactions, action.payload] };
  if (articleWasSaved.match(action)) return { ...state, bookmarks: [...state.bookmarks, action.payload] };
  if (articleWasUnsaved.match(action)) {
    const { id } = action.payload;
    return { ...state, bookmarks: state.bookmarks.filter((bookmark) => bookmark.id !== id) };
  }
  if (quickTourWasHidden.match(action))
    return { ...state, hiddenQuickTourElements: [...state.hiddenQuickTourElements, action.payload] };
  if (trophyWasEarned.match(action))
    return { ...state, achievedTrophies: [...state.achievedTrophies, action.payload] };
  if (trophiesWereSeen.match(action))
    return { ...state, achievedTrophies: state.achievedTrophies.map(({ isNew, ...trophy }) => trophy) };
  return state;
}
