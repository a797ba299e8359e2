import { createAction, type UnknownAction } from '@reduxjs/toolkit';

export const setListTopOffset = createAction<number>('SET_LIST_TOP_OFFSET');

/** The pixels that the total-value banner takes above every list. */
export const listTopOffset = (state = 0, action: UnknownAction) =>
  setListTopOffset.match(action) ? action.payload : state;
