/*
 * Frames the reading progress as a page of its own, with a link back to the dashboard above a
 * section that holds the slider. ProgressSlider gets no props, as it reads the award types from
 * the store itself.
 */
import { usePageView } from '#core/analytics/usePageView.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { ProgressSlider } from './ProgressSlider.tsx';

/** How much of each award type the participant has read, and the trophies for it. */
export function MyProgress() {
  const t = useTexts();
  const name = useAppSelector(({ dashboard }) => dashboard?.name);
  // While the store has no dashboard, the name is undefined, and both the page title and the label
  // of the link are without a value.
  usePageView({ pageType: 'Dashboard', pageTitle: name });
  return (
    <>
      <a className="progressBar__backLink" href={`#${routes.dashboard}`} aria-label={name}>
        <Icon iconType="arrowback" unique="backToTop" />
      </a>
      <SectionBlock heading={t('titlebar.progress.label')} isPage={isPhone}>
        <ProgressSlider />
      </SectionBlock>
    </>
  );
}
