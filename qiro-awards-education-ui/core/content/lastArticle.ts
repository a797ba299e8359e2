import { createAction, type UnknownAction } from '@reduxjs/toolkit';

export interface LastArticle {
  articleId: string;
  /** Who plays the videos of this visit. Players of two vendors do not get along on one page. */
  videoVendor: string;
}

export const articleWasViewed = createAction<{ id: string; videoType: string }>('ARTICLE_VIEWED');

/** Whether an article can only be played once the page, and with it the players of the other vendor, is loaded anew. */
export const needsNewPage = ({ videoVendor }: LastArticle, { videoType }: { videoType: string }): boolean =>
  videoVendor !== '' && videoType !== '' && videoVendor !== videoType;

/** The article that was opened last. */
export function lastArticle(
  state: LastArticle = { articleId: '', videoVendor: '' },
  action: UnknownAction,
): LastArticle {
  if (!articleWasViewed.match(action)) return state;
  const { id, videoType } = action.payload;
  return { articleId: id, videoVendor: state.videoVendor || videoType };
}
