/*
 * Draws an offer's picture as a link, whose address `readOfferLink` makes from the offer's target.
 * An address that starts with "#" stays in this tab and reports its click; anything else, even a
 * missing address, gets a new tab and no report.
 */
import './CallToActionLink.css';
import { classes } from '@zek/responsive-common-ui/classes';
import type { MouseEvent } from 'react';
import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import type { CallToAction } from '#core/content/dashboard.ts';
import { readOfferLink } from '#core/links.ts';

export interface CallToActionLinkProps {
  offer: CallToAction;
  /** Where it stands: in the rail on the right, or above the dashboard. */
  place: 'right' | 'top';
  hasMargin?: boolean;
}

/** A picture that leads to an offer, in the portal or outside. */
export function CallToActionLink({ offer, place, hasMargin = true }: CallToActionLinkProps) {
  const { imageUrl, hiddenText, targetUrl, tooltip } = offer;
  const href = readOfferLink(targetUrl);
  // `targetOf` is spread last, so a field it returns wins over one of the same name above it.
  const report = (event: MouseEvent) =>
    reportClick({
      eventName: 'Link',
      type: 'cta',
      name: tooltip,
      ...targetOf(event),
    });
  return (
    <div className={classes('cta__base', !hasMargin && 'cta__base--noMargin')}>
      <a
        data-unique={`lnk_cta${place}`}
        href={href}
        {...(href?.startsWith('#') ? { onClick: report } : { target: '_blank', rel: 'noopener' })}
      >
        <img src={imageUrl} alt="" title={tooltip} />
        <span className="is-visuallyHidden">{hiddenText}</span>
      </a>
    </div>
  );
}
