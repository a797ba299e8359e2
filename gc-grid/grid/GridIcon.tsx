import { QA_LOCATOR } from '../constants.ts';

export interface GridIconProps {
  /** The part of the symbol's id after "kol-icon-"; the page provides the symbols. */
  name: string;
  className?: string;
  qaLocator?: string;
  qaString?: string;
}

/** A symbol. It has no text for screen readers: the button around it is named. */
export function GridIcon({
  name,
  className = '',
  qaLocator = QA_LOCATOR,
  qaString = 'default',
}: GridIconProps) {
  return (
    <svg
      aria-hidden="true"
      focusable="false"
      className={`kol-icon-${name} ${className}`.trim()}
      {...{ [qaLocator]: `${qaString}-kol-icon-${name}` }}
    >
      <use href={`#kol-icon-${name}`} />
    </svg>
  );
}
