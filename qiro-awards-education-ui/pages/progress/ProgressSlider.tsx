/*
 * Lays out the progress of each award type in one of three ways: stacked on a phone, as a plain
 * row where their number equals the places on view, else as a carousel. An offer beside the row or
 * a narrow screen cuts the places from three to two. The carousel learns from its slider which
 * item is first, and its arrows go by that.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useRef, useState } from 'react';
import { type ListedAwardType, selectAwardTypes } from '#core/content/listedArticles.ts';
import { useOffer } from '#core/content/useOffer.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { Slider, type SliderHandle } from '#core/slider/Slider.tsx';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone, line } from '#line';
import { ProgressItem } from './ProgressItem.tsx';
import './progress.css';
import { useEarnedTrophies } from './useEarnedTrophies.ts';

/** The progress in each award type: below each other on a phone, else in a row that moves where it is too long. */
export function ProgressSlider() {
  // Called for its effects alone, so these run wherever the slider is shown, in the dashboard's
  // band as on the progress page.
  useEarnedTrophies();
  const awardTypes = useAppSelector(selectAwardTypes);
  const hasNeighbour = useOffer('topCta') !== undefined;
  // Measured once, when the component mounts; resizing the window later changes nothing. Where the
  // line has no fitsProgress, the screen is not asked at all.
  const [isNarrow] = useState(() => line.fitsProgress && window.matchMedia('(max-width: 940px)').matches);
  const slidesOnView = hasNeighbour || isNarrow ? 2 : 3;
  // Two award types can be full on three places, if the line's threshold allows it. As 2 is not 3,
  // they still go to the carousel, which gets the smaller number, 2, and thus shows no arrows.
  const isFull = awardTypes.length >= line.fullProgressFrom && slidesOnView === 3;
  const width = isFull ? 'progressBar__list--full' : 'progressBar__list--reduced';
  const items = awardTypes.map((awardType) => <ProgressItem key={awardType.id} awardType={awardType} />);

  return (
    <div
      className={classes('progressBar__sliderWrapper', !isFull && 'progressBar__sliderWrapper--noSpacing')}
    >
      {isPhone ? (
        items
      ) : awardTypes.length === slidesOnView ? (
        <div className={`progressBar__list progressBar__list--noSlider ${width}`}>{items}</div>
      ) : (
        <ProgressCarousel
          awardTypes={awardTypes}
          slidesOnView={Math.min(slidesOnView, awardTypes.length)}
          width={width}
        />
      )}
    </div>
  );
}

interface ProgressCarouselProps {
  awardTypes: readonly ListedAwardType[];
  slidesOnView: number;
  width: string;
}

function ProgressCarousel({ awardTypes, slidesOnView, width }: ProgressCarouselProps) {
  const t = useTexts();
  const slider = useRef<SliderHandle>(null);
  // Set only by the slider, through onMove. The arrows move the slider by its handle and leave
  // this index to it.
  const [first, setFirst] = useState(0);
  // Gives false, which renders nothing, where all items fit. With five items and three on view,
  // the next arrow is disabled from index 2 on, as the items 2, 3 and 4 are then in view.
  const arrow = (type: 'prev' | 'next', icon: string, isAtEnd: boolean) =>
    awardTypes.length > slidesOnView && (
      <button
        type="button"
        className={`progressBar__arrow progressBar__arrow--${type}`}
        aria-label={type === 'next' ? t('global.shownext.label') : undefined}
        disabled={isAtEnd}
        onClick={() => slider.current?.move(type === 'next' ? 1 : -1)}
      >
        <Icon iconType={icon} unique="btnprogressbarslider_" />
      </button>
    );
  return (
    <div className={`progressBar__list ${width}`}>
      {arrow('prev', 'arrowlightleft', first === 0)}
      <Slider
        ref={slider}
        label={t('progress.title')}
        items={awardTypes}
        slidesOnView={slidesOnView}
        onMove={setFirst}
      >
        {(awardType) => <ProgressItem awardType={awardType} />}
      </Slider>
      {arrow('next', 'arrowlightright', first >= awardTypes.length - slidesOnView)}
    </div>
  );
}
