import { eventsTracking } from '#core/analytics/analytics.ts';
import './LabelButton.css';

export interface LabelButtonProps {
  label: string;
  /** Without a route the badge is plain text. */
  linkTo?: string | undefined;
}

/** A few words in a badge, such as the number of new articles. */
export function LabelButton({ label, linkTo }: LabelButtonProps) {
  if (linkTo === undefined) return <span className="labelButton__base">{label}</span>;
  return (
    <a
      className="labelButton__base labelButton__base--link"
      href={`#${linkTo}`}
      onClick={({ currentTarget: { id } }) =>
        eventsTracking({
          eventName: 'Label button',
          eventAction: 'click',
          type: 'link',
          id,
          eventType: 'event',
        })
      }
    >
      {label}
    </a>
  );
}
