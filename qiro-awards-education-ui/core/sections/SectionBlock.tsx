import type { ReactNode } from 'react';
import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import { LabelButton } from '#core/controls/LabelButton.tsx';
import { heardWithPage } from '#core/controls/PageTitle.tsx';
import { isPhone } from '#line';
import './sections.css';

export interface HeadingLink {
  /** Empty where there is nothing to follow: then wide screens show the heading alone. */
  text: string;
  onFollow: () => void;
}

export interface SectionBlockProps {
  heading: string;
  /** The section is the whole page. */
  isPage?: boolean;
  /** The place among its neighbours. */
  index?: number;
  /** Stands beside the heading on wide screens. A phone shows neither. */
  headingLink?: HeadingLink | undefined;
  /** A badge beside the heading. */
  headerLabel?: string | undefined;
  /** A button below the content. */
  button?: ReactNode;
  children: ReactNode;
}

/** A headed part of a page. */
export const SectionBlock = ({
  heading,
  isPage = false,
  index,
  headingLink,
  headerLabel,
  button,
  children,
}: SectionBlockProps) => (
  <section
    className="section__base"
    aria-label={heading || undefined}
    data-unique={`dbl_${withoutBlanks(heading)}-${index ?? ''}`}
  >
    {!(isPhone && headingLink) && (
      <div className="section__heading">
        <div className="section__label">
          <h2 className="section__headingTitle" {...(isPage && heardWithPage)}>
            {heading}
          </h2>
          {headerLabel && <LabelButton label={headerLabel} />}
        </div>
        {headingLink?.text && <SectionLink {...headingLink} heading={heading} />}
      </div>
    )}
    {children}
    {button}
  </section>
);

const SectionLink = ({ text, onFollow, heading }: HeadingLink & { heading: string }) => (
  <button
    type="button"
    className="section__headingLink"
    onClick={(event) => {
      onFollow();
      reportClick({
        eventName: text === 'Show Next' ? 'show next' : 'View now',
        name: heading,
        ...targetOf(event),
      });
    }}
  >
    {text}
  </button>
);

/** How test marks and reports name a section. */
export const withoutBlanks = (heading: string): string => heading.replace(/\s/g, '');
