/*
 * Fetches both lists of a participant's assets from services created anew for each call, and
 * returns them under the prop names of the summary, so that the page can spread them into it.
 */
import type { HoldingsSummaryContent } from '@zek/desktop-lib';
import type { ComponentProps } from 'react';
import { createServices } from '../services/index.ts';
import type { DesktopSituation } from './situation.ts';

export type Holdings = Required<
  Pick<ComponentProps<typeof HoldingsSummaryContent>, 'kolAssets' | 'otherAssets'>
>;

/** Asks the services for the two lists that the summary shows. */
export async function loadHoldings({ participant, amounts }: DesktopSituation): Promise<Holdings> {
  const services = createServices(participant);
  // The choice of amounts is the whole query: "hidden" gives kol-assets?hidden.
  const load = (list: string) => services({ url: `/QIROVA/homepage/v1/homepage/${list}?${amounts}` }).payload;
  return { kolAssets: load('kol-assets'), otherAssets: load('other-assets') } as Holdings;
}
