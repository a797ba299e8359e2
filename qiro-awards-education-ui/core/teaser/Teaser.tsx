/*
 * Draws an article as a card whose shape depends on the place where it stands. The place picks a
 * layout record and, together with the article, one set of click reporters; both go down to the
 * parts that draw picture, headline and footer. The shared `isPhone` is read while rendering and
 * decides where caption, label and tags end up.
 */
import type { ListedArticle } from '#core/content/article.ts';
import { LabelButton } from '#core/controls/LabelButton.tsx';
import { routes } from '#core/routes.ts';
import { isPhone } from '#line';
import { TeaserAction } from './TeaserAction.tsx';
import { TeaserImage } from './TeaserImage.tsx';
import { TeaserTags } from './TeaserTags.tsx';
import './Teaser.css';
import { type TeaserEvents, useTeaserEvents } from './teaserEvents.ts';
import { type TeaserLayout, type TeaserPlace, teaserLayouts } from './teaserLayouts.ts';

export interface TeaserProps {
  article: ListedArticle;
  place: TeaserPlace;
  /** What the list says of the article, such as the award type that it belongs to. */
  label?: string | undefined;
  /** Names the teaser among its neighbours; on phones it takes the place of a missing label. */
  caption?: string | undefined;
}

/** The card that stands for an article wherever it is not open itself. */
export function Teaser({ article, place, label = '', caption = '' }: TeaserProps) {
  // The type of `place` is made from the keys of this table, so the lookup needs no fallback:
  // 'panel' gives a column without a picture, 'related' the small form.
  const layout = teaserLayouts[place];
  // This hook reads the route's parameters, so it has to run on every render, before any return.
  const events = useTeaserEvents(article, place);
  return (
    <div className="teaser__base">
      {!isPhone && caption && <div className="teaser__caption">{caption}</div>}
      <div className={`teaser__wrapper teaser__wrapper--${layout.direction}`}>
        {layout.hasImage && <TeaserImage article={article} events={events} />}
        <TeaserContent
          article={article}
          events={events}
          layout={layout}
          label={label || (isPhone ? caption : '')}
        />
      </div>
    </div>
  );
}

interface TeaserContentProps {
  article: ListedArticle;
  events: TeaserEvents;
  layout: TeaserLayout;
  label: string;
}

function TeaserContent({ article, events, layout, label }: TeaserContentProps) {
  const { id, headline, leadText } = article;
  // An empty label hides itself whatever the layout says. With 'on wide screens', a phone shows
  // none either, even if the caption has stepped in for it.
  const hasLabel = label && (layout.label === 'always' || (layout.label === 'on wide screens' && !isPhone));
  // Settles the mixed case so that the class name ends in big or small only: the headline in
  // 'panel' is big on a phone and small elsewhere.
  const size = layout.headline === 'big on phones' ? (isPhone ? 'big' : 'small') : layout.headline;
  return (
    <div className="teaser__content">
      <div className="teaser__header">
        {hasLabel && (isPhone ? <LabelButton label={label} /> : <div className="teaser__label">{label}</div>)}
        <h3 className={`teaser__hl teaser__hl--${size}`}>
          <a href={`#${routes.article(article)}`} data-unique={`lnk_teaser${id}`} onClick={events.onHeadline}>
            {headline}
          </a>
        </h3>
      </div>
      {layout.hasLeadText && <p className="teaser__leadTxt">{leadText}</p>}
      {isPhone && <TeaserTags article={article} />}
      <div className="teaser__footer">
        <TeaserAction article={article} events={events} />
        {!isPhone && layout.hasTags && <TeaserTags article={article} />}
      </div>
    </div>
  );
}
