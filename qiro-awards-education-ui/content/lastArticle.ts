import { createAction, type UnknownAction } from '@reduxjs/toolkit';

export interface LastArticle {
  articleId: string;
  /** Who plays the videos of this visit. Players of two vendors do not get along on one page. */
  videoVendor: string;
}

export const articleWasViewed = createAction<{ id: string; videoType: string }>('ARTICLE_VIEWED');

/** The article that was opened last. */
export function lastArticle(
  state: LastArticle = { articleId: '', videoVendor: '' },
  action: UnknownAction,
): LastArticle {
  if (!articleWasViewed.match(action)) return state;
  const { id, videoType } = action.payload;
  return { articleId: id, videoVendor: state.videoVendor || videoType };
}
