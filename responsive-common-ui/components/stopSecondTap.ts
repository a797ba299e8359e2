import type { MouseEvent } from 'react';

/** The longest time in ms and way in px between the two taps of a double tap. */
const LONGEST_TIME = 350;
const LONGEST_WAY = 40;

/** The last press, whether it counted or not: who taps on and on means the first tap alone. */
let lastPress: globalThis.MouseEvent | undefined;

/**
 * Lets the second tap of a double tap press nothing: neither the same button again nor what the next screen has in
 * its place. An app has it once, as the `onClickCapture` of its outermost element. What is meant to be pressed again
 * and again, such as the arrows of a calendar, has `data-repeats`.
 */
export function stopSecondTap(event: MouseEvent): void {
  const press = event.nativeEvent;
  // Keys press too, as often as they like.
  if (press === lastPress || press.detail === 0 || isPassedOn(press)) return;
  const isNear =
    lastPress &&
    press.timeStamp - lastPress.timeStamp < LONGEST_TIME &&
    Math.hypot(press.clientX - lastPress.clientX, press.clientY - lastPress.clientY) < LONGEST_WAY;
  lastPress = press;
  if (press.target instanceof Element && press.target.closest('[data-repeats]')) return;
  // Only mice count their clicks.
  if (press.detail > 1 || (isNear && isTouch(press))) {
    event.stopPropagation();
    event.preventDefault();
  }
}

/**
 * Whether a label has passed its own tap on to its control: that is no second one. The time alone does not tell: both
 * clicks of a fast double click may have the same, and the second one meets what the first one has opened.
 */
const isPassedOn = ({ timeStamp, target }: globalThis.MouseEvent) =>
  timeStamp === lastPress?.timeStamp &&
  lastPress.target instanceof Element &&
  lastPress.target.closest('label')?.control === target;

const isTouch = (press: globalThis.MouseEvent) =>
  press instanceof PointerEvent ? press.pointerType === 'touch' : navigator.maxTouchPoints > 0;
