/*
 * Turns the date line of a row into one wide button, with icons for restrictions and connected
 * records, and hangs a DropdownMenu on it. The menu is mounted only while it is open, so its
 * listener on the document lives just as long.
 */
import { type DateArray, IconButton, RDate } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { useRef, useState } from 'react';
import { Picture } from '#core/icons/Picture.ts';
import type { RecordMenuItem } from '../actions/useRecordActions.ts';
import { DropdownMenu } from './DropdownMenu.tsx';
import styles from './RecordKebabMenu.module.css';

interface RecordKebabMenuProps {
  label: string;
  date: DateArray | null;
  hasRestrictions: boolean;
  /** The record belongs together with another one. */
  isConnected?: boolean;
  actions: readonly RecordMenuItem[];
}

/** The first line of a listing's row: the record's date, which opens the menu of its actions. */
export function RecordKebabMenu({
  label,
  date,
  hasRestrictions,
  isConnected = false,
  actions,
}: RecordKebabMenuProps) {
  // The menu's anchor: DropdownMenu leaves clicks inside it to the toggle below, and gives it the
  // focus back on Escape or before an action runs.
  const triggerReference = useRef<HTMLButtonElement>(null);
  // Each row keeps its own state, and no row needs to know of another.
  const [isOpen, setOpen] = useState(false);
  return (
    <div className={styles.line}>
      <IconButton
        ref={triggerReference}
        className={styles.trigger}
        data-testid="kebab-menu-record"
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        {hasRestrictions ? <img src={Icon.IconWarn} alt="warning icon" /> : null}
        {isConnected && <img src={Picture.Chain} alt="chain icon" />}
        <span>{`${label}:\u00a0`}</span>
        <span className={styles.end}>
          <RDate className={styles.date} value={date} />
          <span className={styles.dots} aria-hidden>
            ︙
          </span>
        </span>
      </IconButton>
      {isOpen && <DropdownMenu anchor={triggerReference} actions={actions} onClose={() => setOpen(false)} />}
    </div>
  );
}
