import { ContactLink } from '#core/controls/ContactLink.tsx';
import { t } from '#core/texts/index.ts';
import styles from './ContactFooter.module.css';

/** Says whom to ask. */
export const ContactFooter = () => (
  <div className={styles.line}>
    {t('contact.please.contact')} <ContactLink name={t('contact.kol.financial.services')} />{' '}
    {t('contact.questions')}
  </div>
);
