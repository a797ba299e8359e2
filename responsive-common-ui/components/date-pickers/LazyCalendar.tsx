import { lazy, Suspense, useState } from 'react';
import { ErrorMessage } from '../inputs/ErrorMessage.tsx';
import type { CalendarProps } from './Calendar.tsx';
import styles from './LazyCalendar.module.css';

/** The calendar, whose code is loaded when the first one shows. */
export function LazyCalendar(props: CalendarProps) {
  // Made anew for each calendar, so that one that could not be loaded is asked for again.
  const [Calendar] = useState(loadCalendar);
  return (
    <Suspense fallback={<div className={styles.loading} />}>
      <Calendar {...props} />
    </Suspense>
  );
}

function loadCalendar() {
  return lazy(() =>
    import('./Calendar.tsx').then(
      ({ Calendar }) => ({ default: Calendar }),
      () => ({ default: CalendarMissing }),
    ),
  );
}

/** Keeps a lost connection from taking the page, and what was entered in it, down. */
function CalendarMissing() {
  return <ErrorMessage errorMessage="The calendar could not be loaded" />;
}
