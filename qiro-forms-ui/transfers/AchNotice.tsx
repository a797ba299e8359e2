/*
 * Renders a heading, a paragraph and a bulleted list, looking up each text by a key that starts
 * with form:ach.important.notice. It takes no props and keeps no state, so achForm can hand it out
 * as a plain element.
 */
import { t } from '../texts/index.ts';
import styles from './AchNotice.module.css';

/** What every participant acknowledges with an ACH form. */
export function AchNotice() {
  return (
    <section className={styles.notice}>
      <h2 className={styles.heading}>{t('form:ach.important.notice')}</h2>
      <p>{t('form:ach.important.notice.paragraph')}</p>
      <ul>
        <li>{t('form:ach.important.notice.0')}</li>
        <li>{t('form:ach.important.notice.1')}</li>
        <li>{t('form:ach.important.notice.2')}</li>
        <li>{t('form:ach.important.notice.3')}</li>
        <li>{t('form:ach.important.notice.4')}</li>
        <li>{t('form:ach.important.notice.5')}</li>
        <li>{t('form:ach.important.notice.6')}</li>
      </ul>
    </section>
  );
}
