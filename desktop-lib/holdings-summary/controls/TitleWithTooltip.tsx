/*
 * Puts a title beside an info icon and leaves opening and closing of the explanation to
 * FlyoutArrow. The icon carries the title as its label, so assistive technology can announce it.
 */
import type { CSSProperties } from 'react';
import { FlyoutArrow } from '../../flyouts/index.tsx';
import { SpriteIcon } from '../../icons/SpriteIcon.tsx';
import './TitleWithTooltip.css';

export interface TitleWithTooltipProps {
  title: string;
  description: string;
  /**
   * Serves as the class of the wrapper and as the prefix of the title's class: "note" gives "note"
   * and "note-title".
   */
  className?: string;
  dataUniqueId: string;
  customStyles?: CSSProperties;
}

/** A title with an icon that explains it at a click. */
export function TitleWithTooltip({
  title,
  description,
  className = '',
  dataUniqueId,
  customStyles,
}: TitleWithTooltipProps) {
  return (
    <div className={`title-with-tooltip ${className}`}>
      <span className={`${className}-title`}>{title}</span>
      <FlyoutArrow
        flyoutPosition="right"
        width={200}
        content={description}
        dataUniqueId={dataUniqueId}
        customStyles={customStyles}
        onClick
      >
        <SpriteIcon
          name="alert-info"
          className="kol-icon-alert-info"
          role="img"
          aria-hidden={false}
          aria-label={title}
        />
      </FlyoutArrow>
    </div>
  );
}
