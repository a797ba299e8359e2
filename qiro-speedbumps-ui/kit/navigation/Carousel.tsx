/*
 * Draws all slides at once and shifts the whole row so that the current one stands in the frame.
 * The index of the current slide is the only state: chevrons and dots set it, and offset, opacity,
 * inertness and the disabled ends all follow from it on the next render.
 */
import { type CSSProperties, cloneElement, type ReactElement, useState } from 'react';
import styles from './Carousel.module.css';

/** Each value names the style property that the transition animates. */
export const TRANSITION_TYPE = { NONE: '', FADE: 'opacity', SLIDE: 'left' } as const;

/**
 * What an element used as a slide has to accept and pass on to its DOM node, besides the data
 * attributes; without it the slide can't be moved or made inert.
 */
interface SlideAttributes {
  style?: CSSProperties;
  inert?: boolean;
}

export interface CarouselProps {
  /** Each content is an element or the address of an image. */
  data: { content: ReactElement<SlideAttributes> | string }[];
  /** In pixels, as `cHeight`. */
  cWidth?: number;
  cHeight?: number;
  /** Counted from 1. */
  initSlide?: number;
  transitionType?: (typeof TRANSITION_TYPE)[keyof typeof TRANSITION_TYPE];
  /** The middle word of the attribute that holds each slide's index. */
  contentDataAttr?: string;
  /** The middle word of the attribute that holds each dot's index. */
  navDataAttr?: string;
}

/** Shows one slide at a time. */
export function Carousel({
  data,
  cWidth = 640,
  cHeight = 480,
  initSlide = 0,
  transitionType = TRANSITION_TYPE.NONE,
  contentDataAttr = 'content',
  navDataAttr = 'nav',
}: CarouselProps) {
  // Turns the count from 1 into an index: 3 gives 2, while 0 and 1 both give 0. It is read on the
  // first render only, so a later change of the prop moves nothing.
  const [current, setCurrent] = useState(Math.max(0, initSlide - 1));

  const drawSlide = (content: CarouselProps['data'][number]['content'], index: number) => {
    const isCurrent = index === current;
    // Slides out of view stay in the page, so inert keeps focus and clicks from reaching them.
    const attributes = {
      [`data-${contentDataAttr}-id`]: index,
      'data-current-slide': isCurrent || undefined,
      inert: !isCurrent,
    };
    // Every slide gets the same offset: with index 2 and a width of 640 each moves by -1280
    // pixels. Opacity is set for FADE alone, 1 for the current slide and 0 for the others.
    const style: CSSProperties = {
      position: 'relative',
      left: -current * cWidth,
      zIndex: 50,
      minWidth: cWidth,
      minHeight: cHeight,
      transition: transitionType && `${transitionType} 0.3s ease-in-out`,
      opacity: transitionType === TRANSITION_TYPE.FADE ? Number(isCurrent) : undefined,
    };
    // An element is cloned to receive the attributes. The carousel's style is spread last and wins
    // over the element's own, where even an undefined opacity replaces one set there.
    return typeof content === 'string' ? (
      <img key={index} {...attributes} style={style} src={content} alt="" width={cWidth} height={cHeight} />
    ) : (
      cloneElement(content, { key: index, ...attributes, style: { ...content.props.style, ...style } })
    );
  };

  // The disabled chevrons keep the index from stepping past either end. With no data both are
  // disabled, since 0 is the first index and also at least -1.
  return (
    <div className={styles.carousel} style={{ width: cWidth, height: cHeight }}>
      <div className={styles.slides}>{data.map(({ content }, index) => drawSlide(content, index))}</div>
      <div className={styles.navigation}>
        <button
          type="button"
          className={styles.previous}
          disabled={current === 0}
          aria-label="previous slide"
          data-testid="carousel-prev-chevron"
          onClick={() => setCurrent(current - 1)}
        />
        {data.map((_, index) => (
          <button
            key={index}
            type="button"
            className={styles.dot}
            aria-label={`slide ${index + 1}`}
            aria-current={index === current}
            {...{ [`data-${navDataAttr}-id`]: index }}
            onClick={() => setCurrent(index)}
          />
        ))}
        <button
          type="button"
          className={styles.next}
          disabled={current >= data.length - 1}
          aria-label="next slide"
          data-testid="carousel-next-chevron"
          onClick={() => setCurrent(current + 1)}
        />
      </div>
    </div>
  );
}
