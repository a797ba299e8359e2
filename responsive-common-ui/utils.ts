import {
  arrayToDate,
  formatDateFromArray,
  formatDateLeadingZero,
  formatDateWithTimeZone,
  getUTCDate,
  stringDateToArray,
} from './dates/dateArray.ts';
import { handlePostMessage } from './host/hostMessage.ts';
import { debounce } from './timing/debounce.ts';
import { getNow } from './timing/getNow.ts';
import { throttle } from './timing/throttle.ts';

/** What the apps share beside the controls: dates, rate limits and the sender of messages to the phone app. */
export const utils = {
  arrayToDate,
  debounce,
  formatDateFromArray,
  formatDateLeadingZero,
  formatDateWithTimeZone,
  getNow,
  getUTCDate,
  handlePostMessage,
  stringDateToArray,
  throttle,
};
