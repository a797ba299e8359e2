import { type Row, readList } from '@zek/responsive-common-ui/resources';

/** The records of a list from which the participant chooses. Without any, the reply counts as failed. */
export function readChoices(list: unknown): Row[] {
  const choices = readList(list);
  if (choices.length === 0) throw new TypeError('There is nothing to choose from');
  return choices;
}
