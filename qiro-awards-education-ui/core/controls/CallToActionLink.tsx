import './CallToActionLink.css';
import { classes } from '@zek/responsive-common-ui/classes';
import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import type { MouseEvent } from 'react';
import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import type { CallToAction } from '#core/content/dashboard.ts';

export interface CallToActionLinkProps {
  offer: CallToAction;
  /** Where it stands: in the rail on the right, or above the dashboard. */
  place: 'right' | 'top';
  hasMargin?: boolean;
}

/** A picture that leads to an offer, in the portal or outside. */
export function CallToActionLink({ offer, place, hasMargin = true }: CallToActionLinkProps) {
  const { imageUrl, hiddenText, targetUrl, tooltip } = offer;
  // The address behind a redirection, such as "/go?to=https://…", leads out as well. Capitals may stand in an id.
  const isOutside = /^https?:/i.test(targetUrl) || targetUrl.includes('http');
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
        {...(isOutside
          ? { href: safeAddress(targetUrl), target: '_blank', rel: 'noopener' }
          : { href: `#${targetUrl}`, onClick: report })}
      >
        <img src={imageUrl} alt="" title={tooltip} />
        <span className="is-visuallyHidden">{hiddenText}</span>
      </a>
    </div>
  );
}
