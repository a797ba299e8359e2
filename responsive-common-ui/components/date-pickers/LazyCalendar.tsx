import { ErrorMessage } from '../inputs/ErrorMessage.tsx';
import { onDemand } from '../onDemand.tsx';
import styles from './LazyCalendar.module.css';

/** The calendar, whose code is loaded when the first one shows. A lost connection must not take the page down. */
export const LazyCalendar = onDemand(async () => (await import('./Calendar.tsx')).Calendar, {
  Placeholder: () => <div className={styles.loading} />,
  Failure: () => <ErrorMessage errorMessage="The calendar could not be loaded" />,
});
