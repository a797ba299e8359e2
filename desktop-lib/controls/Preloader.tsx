/*
 * Draws a spinner as three layers: a coloured background, the sprite icon, and a smaller disc
 * centred over it, with optional texts above and below. Sizes and colours go from the props into
 * inline styles. An effect runs five of these values through the check helpers at the end and logs
 * what they object to. The warnings change nothing in what is drawn.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { type CSSProperties, useEffect } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import './Preloader.css';

const DEFAULT_BACKGROUND_COLOR = '#d2d2d2';
const DEFAULT_BACKGROUND_SIZE = 48;
/**
 * In pixels, like the sizes. It is more than half of the default 48, so the background becomes a
 * full circle; above a backgroundSize of 100 the sides would stay partly straight.
 */
const DEFAULT_BORDER_RADIUS = 50;
const DEFAULT_ICON_COLOR = '#919191';
const DEFAULT_ICON_SIZE = 48;
/**
 * An absolute element is placed against its nearest positioned ancestor, so the container needs a
 * position of its own.
 */
const DEFAULT_POSITION = 'absolute';
const DEFAULT_ZINDEX = 1000;
/** By how much the white disc inside is smaller than the icon, which so shows as a ring. */
const INNER_CIRCLE_SPACER = 16;

export interface PreloaderProps {
  show?: boolean;
  position?: 'absolute' | 'fixed' | 'relative';
  iconSize?: number;
  iconColor?: string;
  backgroundSize?: number;
  borderRadius?: number;
  backgroundColor?: string;
  /** Stands above the spinner. */
  title?: string;
  /** Stands below the spinner. */
  loadingText?: string;
  zIndex?: number;
  /**
   * Goes to the spinner's background, not to the outer wrapper.
   */
  className?: string;
  classNameTitle?: string;
  classNameLoadingText?: string;
  /**
   * Spread last on the wrapper, so a position or zIndex in here wins over the props of that name.
   */
  customStyles?: CSSProperties;
}

/** A spinner in the middle of its container. */
export function Preloader({
  show = true,
  position = DEFAULT_POSITION,
  iconSize = DEFAULT_ICON_SIZE,
  iconColor = DEFAULT_ICON_COLOR,
  backgroundSize = DEFAULT_BACKGROUND_SIZE,
  borderRadius = DEFAULT_BORDER_RADIUS,
  backgroundColor = DEFAULT_BACKGROUND_COLOR,
  title,
  loadingText,
  zIndex = DEFAULT_ZINDEX,
  className,
  classNameTitle,
  classNameLoadingText,
  customStyles,
}: PreloaderProps) {
  // Runs after the first render and again when one of the five values changes, even while show is
  // false.
  useEffect(() => {
    const props = { iconSize, backgroundSize, borderRadius, iconColor, backgroundColor };
    const errors = [
      checkPropIsNumberGreater(props, 'iconSize'),
      checkPropIsNumberGreater(props, 'backgroundSize'),
      checkPropIsNumberGreaterOrZero(props, 'borderRadius'),
      checkPropIsString(props, 'iconColor'),
      checkPropIsString(props, 'backgroundColor'),
    ];
    for (const error of errors) if (error) console.warn(error.message);
  }, [iconSize, backgroundSize, borderRadius, iconColor, backgroundColor]);

  // Has to stay below the effect, since React needs the same hooks to run in every render.
  if (!show) return null;
  // With the default icon, 48 - 16 gives a disc of 32, and its edges lie 16px before the middle.
  // That centres it whatever the backgroundSize is.
  const disc = iconSize - INNER_CIRCLE_SPACER;
  const discEdge = `calc(50% - ${disc / 2}px)`;
  return (
    <div className="gc-preloader-wrapper" style={{ position, zIndex, ...customStyles }}>
      {title && (
        <span className={classes(classNameTitle, 'gc-preloader-title')} data-unique="gc-preloader-title">
          {title}
        </span>
      )}
      <div
        className={classes('gc-preloader-spinner', className)}
        style={{ width: backgroundSize, height: backgroundSize, borderRadius, backgroundColor }}
      >
        <SpriteIcon
          name="spinner"
          className="gc-preloader kol-icon-spinner"
          style={{ width: iconSize, height: iconSize, color: iconColor }}
          data-unique="gc-preloader-icon-spinner"
        />
        <div
          className="gc-preloader-inner-circle"
          style={{ width: disc, height: disc, top: discEdge, left: discEdge }}
          data-unique="gc-preloader-inner-circle"
        />
      </div>
      {loadingText && (
        <span
          className={classes(classNameLoadingText, 'gc-preloader-loading-text')}
          data-unique="gc-preloader-loading-text"
        >
          {loadingText}
        </span>
      )}
    </div>
  );
}

type Checked = Readonly<Record<string, unknown>>;

/**
 * Returns the error instead of throwing it, so one bad value hides neither the others nor the
 * spinner.
 */
const check = (isFine: boolean, name: string, wanted: string) =>
  isFine ? null : new Error(`${name} prop should ${wanted}`);

export const checkPropIsString = (props: Checked, name: string) =>
  check(typeof props[name] === 'string' && props[name] !== '', name, 'not be an empty string');

/**
 * Number.isFinite converts nothing: the string '48' fails, as do NaN, Infinity and a missing
 * value.
 */
export const checkPropIsNumberGreater = (props: Checked, name: string) =>
  check(Number.isFinite(props[name]) && Number(props[name]) > 0, name, 'be number greater than zero');

/**
 * Zero is allowed here because a radius of 0 simply means square corners.
 */
export const checkPropIsNumberGreaterOrZero = (props: Checked, name: string) =>
  check(Number.isFinite(props[name]) && Number(props[name]) >= 0, name, 'be number greater or equal zero');
