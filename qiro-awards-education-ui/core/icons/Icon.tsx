import { line } from '#line';
import { type Drawing, icons } from './drawings.ts';
import './Icon.css';

export interface IconProps {
  /** A name in any mix of upper and lower case; the editors of an article choose some of them. */
  iconType: string | undefined;
  /** Tells the icons of one name apart in test marks. */
  unique?: string;
}

/** A picture in a square frame, which takes its size and colour from the text around it. */
export function Icon({ iconType = '', unique = '' }: IconProps) {
  const name = iconType.toLowerCase();
  if (!name && !line.hasTitledIcons) return null;
  const drawing = Object.hasOwn(icons, name) ? icons[name] : undefined;
  if (!drawing && !line.hasTitledIcons)
    console.warn(
      `Icon "${iconType}" has not been found. You've either passed wrong icon name as a props or it was misconfigured in AEM Content Hub.`,
    );
  return (
    <span className="icon" data-unique={`ico_${unique}${name}`}>
      <span className={`icon__item icon__item--${name}`}>{drawing && <Picture {...drawing} />}</span>
    </span>
  );
}

function Picture({ width, height, paths, title, isSized }: Drawing) {
  const attributes = {
    ...(isSized && line.hasSizedIcons ? { width, height } : {}),
    viewBox: `0 0 ${width} ${height}`,
  };
  const lines = paths.map(({ d, fill = 'none', stroke, width: lineWidth }) => (
    <path key={d} d={d} fill={fill} stroke={stroke} strokeWidth={lineWidth} />
  ));
  return title && line.hasTitledIcons ? (
    <svg {...attributes}>
      <title>{title}</title>
      {lines}
    </svg>
  ) : (
    <svg {...attributes} aria-hidden="true">
      {lines}
    </svg>
  );
}
