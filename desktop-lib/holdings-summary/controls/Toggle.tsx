/*
 * Renders two pressable divs, each wrapped in a flyout that explains it. The component keeps no
 * state: a press reports the index through onSwitch, and the parent must pass it back as active
 * for the choice to show. Index 0 is the left button and 1 the right one, in the children, the
 * hints and the dataUnique pair alike.
 */
import type { HTMLAttributes, ReactNode, SyntheticEvent } from 'react';
import { pressable } from '../../controls/pressable.ts';
import { FlyoutArrow } from '../../flyouts/index.tsx';
import './Toggle.css';

export interface ToggleProps extends Omit<HTMLAttributes<HTMLElement>, 'children'> {
  /** The faces of the two buttons. */
  children: readonly [ReactNode, ReactNode];
  /**
   * Without it, neither button shows as pressed.
   */
  active?: number;
  onSwitch?: (index: number) => void;
  /** The button that cannot be chosen. */
  disabledTabIndex?: number;
  /** What each button does, shown while it is pointed at or has the focus. */
  flyoutContentLeft: string;
  flyoutContentRight: string;
  dataUnique?: readonly [string, string];
}

/** Two buttons, one of which is chosen. */
export function Toggle({
  children,
  active,
  onSwitch,
  disabledTabIndex,
  flyoutContentLeft,
  flyoutContentRight,
  dataUnique = ['', ''],
  ...rest
}: ToggleProps) {
  const buttons = [
    { side: 'left', hint: flyoutContentLeft },
    { side: 'right', hint: flyoutContentRight },
  ];
  return (
    <div className="homepage-toggle">
      {buttons.map(({ side, hint }, index) => {
        // An undefined disabledTabIndex equals no index, so both buttons can then be chosen.
        const isDisabled = index === disabledTabIndex;
        // A press on the disabled button is not reported, and it is also kept from handlers
        // further up the tree.
        const handlePress = (event: SyntheticEvent) =>
          isDisabled ? event.stopPropagation() : onSwitch?.(index);
        // The passed attributes go to both buttons and come first, so the press handling and the
        // aria states override them.
        const buttonProps: HTMLAttributes<HTMLElement> = {
          ...rest,
          ...pressable(handlePress),
          'aria-label': hint,
          'aria-pressed': index === active && !isDisabled,
          'aria-disabled': isDisabled,
        };
        // Being disabled wins over being active. The first adds a separate class, as in
        // "homepage-toggle-left disabled", while the second extends the name to
        // "homepage-toggle-left--active".
        const state = isDisabled ? ' disabled' : index === active ? '--active' : '';
        return (
          <FlyoutArrow
            key={side}
            flyoutPosition="top"
            content={hint}
            dataUniqueId="5"
            customStyles={{ marginBottom: -10 }}
          >
            <div
              {...buttonProps}
              className={`homepage-toggle-${side}${state}`}
              data-unique={dataUnique[index]}
              data-dctype="toggle"
            >
              {children[index]}
            </div>
          </FlyoutArrow>
        );
      })}
    </div>
  );
}
