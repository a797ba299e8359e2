/*
 * Reports a press on the thumbnail and then puts the award type's name and content into the store
 * as the open tour. One translated label serves as caption, as name of the picture and as name in
 * the report.
 */
import { reportClick } from '#core/analytics/analytics.ts';
import type { AwardType } from '#core/content/dashboard.ts';
import { showQuickTour } from '#core/quick-tour/quickTour.ts';
import { useAppDispatch } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { Thumbnail } from './TeaserImage.tsx';
import './Teaser.css';

/** A picture that opens the quick tour of an award type. */
export function QuickTourTeaser({ awardType }: { awardType: AwardType<unknown> }) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const { id, name, htmlContent, quicktourThumbnailUrl } = awardType;
  const headline = t('featured.quicktour.label');
  return (
    <div className="teaser__base">
      <div className="teaser__caption">{headline}</div>
      <div className="teaser__wrapper teaser__wrapper--row">
        <div className="teaser__imageWrapper teaser__imageWrapper--flag">
          <button
            type="button"
            className="teaser__quickTour"
            data-unique={`lnk_articleImageQuickTour${id}`}
            onClick={() => {
              reportClick({ eventName: 'article thumbnail', type: 'thumbnail', name: headline });
              // With a payload the tour of this award type takes the place of the page's own,
              // which opens with null. It opens even after a dismissal, because the reducer does
              // not look at wasDismissed.
              dispatch(showQuickTour({ name, htmlContent }));
            }}
          >
            <Thumbnail address={quicktourThumbnailUrl} name={headline} mark={`img_QuickTourImg${id}Img`} />
          </button>
        </div>
      </div>
    </div>
  );
}
