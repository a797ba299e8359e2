/*
 * Shows reading progress above the dashboard in one of two forms, chosen by isPhone: a card that
 * links to the progress page, or a band that holds the slider itself. The band adds an offer
 * beside the slider, if there is one, and the advisor portlet and trophy messages below it.
 */
import { selectNewArticles } from '#core/content/listedArticles.ts';
import { useOffer } from '#core/content/useOffer.ts';
import { CallToActionLink } from '#core/controls/CallToActionLink.tsx';
import { LabelButton } from '#core/controls/LabelButton.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { FAPortlet } from '../advisor/FAPortlet.tsx';
import './progress.css';
import { ProgressSlider } from './ProgressSlider.tsx';
import { TrophyMessageBox } from './TrophyMessageBox.tsx';

/** What the participant has read and earned, above the dashboard. A phone has a page of its own for it. */
export const ProgressBar = () => (isPhone ? <MobileProgressCard /> : <ProgressBand />);

function MobileProgressCard() {
  const t = useTexts();
  const newOnes = useAppSelector(selectNewArticles).length;
  return (
    <a className="mobileProgressCard__base" href={`#${routes.progress}`}>
      <span className="mobileProgressCard__trophy">
        <Icon iconType="trophycolored" unique="cardtrophycolored" />
      </span>
      <h2 className="mobileProgressCard__header">{t('progress.title')}</h2>
      <span className="mobileProgressCard__label">
        {newOnes > 0 && <LabelButton label={t('global.new.label', newOnes)} />}
        <Icon iconType="arrowlightright" unique="cardtrophycolored" />
      </span>
    </a>
  );
}

function ProgressBand() {
  const t = useTexts();
  // ProgressSlider asks for the same 'topCta' offer and shows at most two award types at once when
  // there is one. Both have to use the same key, or the row would not leave room for the link.
  const offer = useOffer('topCta');
  // From three award types on, the offer loses its margin. Without a dashboard the count is 0, so
  // the margin stays.
  const hasMany = useAppSelector(({ dashboard }) => (dashboard?.awardTypes.length ?? 0) >= 3);
  return (
    <section className="progressBar__base">
      <h2 className="progressBar__header">{t('progress.title')}</h2>
      <div className="progressBar__main">
        <ProgressSlider />
        {offer && <CallToActionLink offer={offer} place="top" hasMargin={!hasMany} />}
      </div>
      <div className="progressBar__footer">
        <FAPortlet />
        <TrophyMessageBox />
      </div>
    </section>
  );
}
