import { clickAnalytics } from '#core/analytics/analytics.ts';
import { openContactFa } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';
import styles from './ContactFooter.module.css';

/** Says whom to ask. */
export function ContactFooter() {
  const name = t('contact.kol.financial.services');
  return (
    <div className={styles.line}>
      {t('contact.please.contact')}{' '}
      <button
        type="button"
        className="contactLink"
        data-touch-area
        {...clickAnalytics(name, 'link')}
        onClick={openContactFa}
      >
        {name}
      </button>{' '}
      {t('contact.questions')}
    </div>
  );
}
