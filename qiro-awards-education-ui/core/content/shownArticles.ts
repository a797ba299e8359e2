import { createAction, type UnknownAction } from '@reduxjs/toolkit';

export const SHOWN_AT_FIRST = 3;
const MORE = 15;

/** A section of an award type, or of one of its sub-categories. */
export interface SectionPlace {
  awardTypeId: string;
  subCategoryId?: string | undefined;
  sectionId: string;
}

export const showMoreArticles = createAction<SectionPlace & { total: number }>('SHOW_MORE');
export const showFewArticles = createAction<SectionPlace>('SHOW_LESS');

/** How many articles each section shows, where the participant has changed it. */
export type ShownArticles = Readonly<Record<string, number>>;

export function shownArticles(state: ShownArticles = {}, action: UnknownAction): ShownArticles {
  if (showMoreArticles.match(action)) {
    const next = countShown(state, action.payload) + MORE;
    return { ...state, [nameOf(action.payload)]: Math.min(next, action.payload.total) };
  }
  return showFewArticles.match(action) ? { ...state, [nameOf(action.payload)]: SHOWN_AT_FIRST } : state;
}

/** How many articles a section shows at most. */
export const countShown = (state: ShownArticles, place: SectionPlace): number =>
  state[nameOf(place)] ?? SHOWN_AT_FIRST;

const nameOf = ({ awardTypeId, subCategoryId = '', sectionId }: SectionPlace) =>
  JSON.stringify([awardTypeId, subCategoryId, sectionId]);
