import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import './LabelButton.css';

export interface LabelButtonProps {
  label: string;
  /** Without a route the badge is plain text. */
  linkTo?: string | undefined;
}

/** A few words in a badge, such as the number of new articles. */
export function LabelButton({ label, linkTo }: LabelButtonProps) {
  const content = <span className="label__content">{label}</span>;
  if (linkTo === undefined) return <span className="label__base">{content}</span>;
  return (
    <a
      className="label__base label__base--link"
      href={`#${linkTo}`}
      onClick={(event) => reportClick({ eventName: 'Label button', id: targetOf(event).id })}
    >
      {content}
    </a>
  );
}
