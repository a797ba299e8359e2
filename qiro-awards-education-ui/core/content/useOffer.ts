import { useAppSelector } from '#core/state.ts';
import type { CallToAction, Dashboard } from './dashboard.ts';

/** What the firm offers at a place of the dashboard, unless the company wants no offers. */
export function useOffer(place: keyof Pick<Dashboard, 'topCta' | 'rightCta'>): CallToAction | undefined {
  const offer = useAppSelector(({ dashboard }) => dashboard?.[place]);
  const isHidden = useAppSelector(({ companySettings }) => companySettings.hideCta);
  return offer?.imageUrl && offer.targetUrl && !isHidden ? offer : undefined;
}
