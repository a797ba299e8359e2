import type { Rect } from './Rect.ts';

/** What stays free at the left edge of the viewport. */
const MARGIN_LEFT = 30;

const CONTROL = ':is(a, button, input, select, textarea, [tabindex])';
const TAB_STOP = `.gc-flyout-children ${CONTROL}:not([tabindex="-1"])`;

type Size = Pick<DOMRect, 'width' | 'height'>;

/** What the place of a panel depends on. */
export interface FlyoutMeasures {
  /** Whether the viewport has room for the panel on each side of its anchor. */
  room: Record<'above' | 'below' | 'left' | 'right', boolean>;
  anchor: Size;
  panel: Size;
  /** The anchor's text is cut off. */
  isCutOff: boolean;
  /** The anchor's corner on the page, for a panel that is placed there. */
  page: { top: number; left: number };
  /** Anchor or open panel hold links, buttons or fields. */
  holdsControls: boolean;
  /** The anchor is a tab stop without the flyout. */
  isTabStop: boolean;
}

export interface MeasureOptions {
  selectorRect?: Rect;
  viewportSafeZone?: number;
  disableViewport?: boolean;
}

export const UNMEASURED: FlyoutMeasures = {
  room: { above: false, below: false, left: false, right: false },
  anchor: { width: 0, height: 0 },
  panel: { width: 0, height: 0 },
  isCutOff: false,
  page: { top: 0, left: 0 },
  holdsControls: false,
  isTabStop: false,
};

/** Measures a drawn flyout by its wrapper, which holds the box of the anchor and then the panel. */
export function measureFlyout(
  wrapper: HTMLElement,
  { selectorRect, viewportSafeZone = 0, disableViewport = false }: MeasureOptions,
): FlyoutMeasures {
  const place = selectorRect?.native ?? wrapper.getBoundingClientRect();
  const panel = sizeOf(wrapper.children[1]);
  const text = wrapper.firstElementChild?.firstElementChild;
  const page = selectorRect?.position ?? { x: 0, y: 0 };
  return {
    room: disableViewport
      ? UNMEASURED.room
      : {
          above: place.top - panel.height - viewportSafeZone - place.height >= 0,
          below: place.bottom + panel.height + viewportSafeZone <= window.innerHeight,
          left: place.left >= MARGIN_LEFT + panel.width,
          right: place.right + panel.width <= window.innerWidth,
        },
    anchor: selectorRect?.size ?? sizeOf(wrapper),
    panel,
    isCutOff: text instanceof HTMLElement && text.offsetWidth < text.scrollWidth,
    page: { top: page.x, left: page.y },
    holdsControls: wrapper.querySelector(`:is(.gc-flyout-children, .is-active) ${CONTROL}`) !== null,
    isTabStop: wrapper.querySelector(TAB_STOP) !== null,
  };
}

const sizeOf = (element: Element | undefined): Size =>
  element instanceof HTMLElement
    ? { width: element.offsetWidth, height: element.offsetHeight }
    : { width: 0, height: 0 };
