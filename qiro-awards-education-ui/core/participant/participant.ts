import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import {
  readNumber,
  readRecord,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';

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

/** Bronze, silver and gold. */
export type TrophyLevel = 'LEVEL_1' | 'LEVEL_2' | 'LEVEL_3';

export interface Trophy {
  /** The id of the award type. */
  screenName: string;
  trophyLevel: TrophyLevel;
  receivingTimestamp: number;
  /** It was earned just now, and the participant has not been told yet. */
  isNew?: boolean;
}

/** Reads what the services know. A list that they leave out is empty, but nobody is shown without their awards. */
export function readParticipant(reply: unknown): Participant {
  const row = readRecord(reply);
  const { maskedParticipantId, lastLogin } = readRecordIfAny(row.participantInfo);
  if (!Array.isArray(row.awards)) throw new TypeError('The participant has no list of awards');
  return {
    maskedParticipantId: readText(maskedParticipantId),
    lastLogin: readNumber(lastLogin) ?? 0,
    orgId: readText(row.orgId),
    awards: readRows(row.awards).map(({ name }) => readText(name)),
    interactions: readRows(row.interactions).map((interaction) => ({
      id: readText(interaction.id),
      interactionTimestamp: readNumber(interaction.interactionTimestamp) ?? 0,
      maskedParticipantId: readText(interaction.maskedParticipantId),
    })),
    bookmarks: readRows(row.bookmarks).map((bookmark) => ({
      maskedParticipantId: readText(bookmark.maskedParticipantId),
      dateSaved: readNumber(bookmark.dateSaved) ?? 0,
      id: readText(bookmark.id),
    })),
    hiddenQuickTourElements: readRows(row.hiddenQuickTourElements).map((hidden) => ({
      maskedParticipantId: readText(hidden.maskedParticipantId),
      screenName: readText(hidden.screenName),
    })),
    achievedTrophies: readRows(row.achievedTrophies).map((trophy) => ({
      screenName: readText(trophy.screenName),
      trophyLevel: readText(trophy.trophyLevel) as TrophyLevel,
      receivingTimestamp: readNumber(trophy.receivingTimestamp) ?? 0,
    })),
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
