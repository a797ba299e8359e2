/** A date as the services send it: [2024, 3, 5]. */
export type DateArray = [year: number, month: number, day: number];

/** Sample dates count from this year, so that open elections lie ahead whenever somebody looks. */
export const thisYear = new Date().getFullYear();

/** The milliseconds of the day's midnight in UTC, as requests carry them. */
export const utcTime = ([year, month, day]: DateArray) => Date.UTC(year, month - 1, day);

/** "3/5/2024" */
export const slashDate = ([year, month, day]: DateArray) => `${month}/${day}/${year}`;

/** "2024-03-05" */
export const dashDate = (date: DateArray) => new Date(utcTime(date)).toISOString().slice(0, 10);

export function today(): DateArray {
  const now = new Date();
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()];
}
