import type { HTMLAttributes, ReactNode } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './DropDown.module.css';
import box from './InputBox.module.css';

export interface DropDownProps extends Omit<HTMLAttributes<HTMLDivElement>, 'children' | 'title'> {
  title: ReactNode;
  val: string;
  setVal: (value: string) => void;
  options: readonly (string | number)[];
  /** The id of the native list. */
  uniqueID: string;
}

/** A box that shows the chosen value under its title and opens the phone's own list. */
export function DropDown({ title, val, setVal, options, uniqueID, className, ...rest }: DropDownProps) {
  const isListed = options.some((option) => String(option) === val);

  return (
    <div
      {...rest}
      className={classes(box.box, styles.box, className)}
      data-kit={kitLine.release}
      data-shows-focus
    >
      <select
        id={uniqueID}
        className={box.list}
        data-testid={`select-${uniqueID}`}
        value={isListed ? val : ''}
        onChange={(event) => setVal(event.target.value)}
      >
        {/* Without it the list would start on its first value, and choosing that one would change nothing. */}
        {!isListed && <option value="" disabled hidden />}
        {options.map((option) => (
          <option key={option} value={option}>
            {option}
          </option>
        ))}
      </select>
      <label htmlFor={uniqueID} className={box.label}>
        {title}
      </label>
      <div className={box.value} data-testid="selected-item">
        {val}
      </div>
      <img className={styles.arrow} src={Icon.ArrowDown} alt="arrow down" aria-hidden />
    </div>
  );
}
