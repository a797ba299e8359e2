import { CELL_PADDING } from '../constants.ts';

/** The most lines that a heading takes. */
const ROWS_COUNT = 4;
/** What the last line leaves free for the sorting arrow. */
const ARROW_GAP = 15;

export interface BrokenName {
  lines: string[];
  isCut: boolean;
}

/**
 * Breaks a heading into lines that fit its cell. One that needs more lines than the cell has is cut at the end of
 * the last.
 */
export function breakName(
  name: string,
  width: number,
  withArrow: boolean,
  measure: (text: string) => number,
): BrokenName {
  const room = width - CELL_PADDING;
  const lines: string[] = [];
  const words = name.split(' ');

  while (words.length > 0 && lines.length < ROWS_COUNT) {
    const isLastLine = lines.length === ROWS_COUNT - 1;
    const [first = ''] = words;
    const gap = withArrow && (isLastLine || words.length === 1) ? ARROW_GAP : 0;
    if (measure(first) > room - gap && first.length > 1)
      return { lines: [...lines, cut(first, room - ARROW_GAP, measure)], isCut: true };

    let line = words.shift() ?? '';
    while (words.length > 0) {
      const longer = `${line} ${words[0]}`;
      const isTooLong = measure(longer) > room - (isLastLine || words.length === 1 ? ARROW_GAP : 0);
      if (isTooLong && isLastLine)
        return { lines: [...lines, cut(longer, room - ARROW_GAP, measure)], isCut: true };
      if (isTooLong) break;
      line = longer;
      words.shift();
    }
    lines.push(line);
  }
  return { lines, isCut: words.length > 0 };
}

/** The longest start of the text that fits together with an ellipsis. */
function cut(text: string, room: number, measure: (text: string) => number): string {
  let length = text.length - 1;
  while (length > 1 && measure(text.slice(0, length)) > room) length -= 1;
  return text.slice(0, length - 1).trim();
}
