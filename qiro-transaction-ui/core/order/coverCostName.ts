import { t } from '#core/texts/index.ts';

/**
 * How a way to cover the costs is called. Some have a name for cash alone. What nobody has named yet can still be told
 * apart from the rest by its code.
 */
export function coverCostName(code: string, proceedsType: string): string {
  const nameFor = (proceeds: string, otherwise: string) =>
    t.code(`transaction.covercost.${proceeds}.${code.toLowerCase()}.name`, otherwise);
  return nameFor(proceedsType, nameFor('cash', code));
}
