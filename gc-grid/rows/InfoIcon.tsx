/*
 * Draws a focusable icon whose flyout carries the explanation of a group. The flyout is in the
 * markup all the time; pointing at the icon or focusing it only measures where it belongs and
 * stores that offset as inline style. The same text serves as the accessible name and as the
 * flyout's content.
 */
import { type CSSProperties, type SyntheticEvent, useState } from 'react';
import { dataAttributes } from '../cells/trackingAttributes.ts';
import { useGrid } from '../grid/GridContext.ts';
import { GridIcon } from '../grid/GridIcon.tsx';
import { isRecord } from '../model/record.ts';

export interface InfoIconProps {
  /** A text, or a record with the text as `name` and marks for the activity log as `data`. */
  info: unknown;
  /**
   * Goes into the marks of the icon and of each flyout part, so it has to differ between icons of
   * one grid.
   */
  place: string;
}

/** Explains a group, while it is pointed at or has the focus. */
export function InfoIcon({ info, place }: InfoIconProps) {
  const { mark, qaLocator, uniqueGridClass, staticColumnsOnLeft } = useGrid();
  const [flyoutOffset, setFlyoutOffset] = useState<CSSProperties>({});
  const text = String(isRecord(info) ? info.name : info);

  const placeFlyout = ({ currentTarget }: SyntheticEvent) => {
    // The offsets count from the outer wrapper, not from the window. Without that ancestor the
    // flyout keeps its last offset.
    const wrapper = currentTarget.closest('.gc-grid-outer-wrapper')?.getBoundingClientRect();
    if (!wrapper) return;
    const icon = currentTarget.getBoundingClientRect();
    const hasLocked = staticColumnsOnLeft > 0;
    // With the icon's bottom at 240 and left at 300, and the wrapper's top at 100 and left at 50,
    // this gives top 154 and left 233. With locked columns the top is 39 wherever the icon is, and
    // left is 232.
    setFlyoutOffset({
      top: (hasLocked ? 25 : icon.bottom - wrapper.top) + 14,
      left: icon.left - wrapper.left - (hasLocked ? 1 : 0) - 17,
    });
  };
  return (
    <div
      className="gc-grid-info-icon"
      {...{
        role: 'button',
        tabIndex: 0,
        'aria-label': text,
        onMouseEnter: placeFlyout,
        onFocus: placeFlyout,
      }}
      {...mark(`${place}-btn-info-icon`)}
      {...(isRecord(info) && dataAttributes(info.data))}
    >
      <GridIcon
        name="alert-info"
        qaLocator={qaLocator}
        qaString={`${uniqueGridClass}-${place}-kol-icon-alert-info`}
      />
      <div className="gc-grid-info-wrapper" style={flyoutOffset} {...mark(`${place}-info-wrapper`)}>
        <div className="gc-grid-info-arrow-up" {...mark(`${place}-info-arrow-up`)} />
        <div className="gc-grid-info-container" {...mark(`${place}-info-container`)}>
          <div className="gc-grid-info-text" {...mark(`${place}-info-text`)}>
            {text}
          </div>
        </div>
      </div>
    </div>
  );
}
