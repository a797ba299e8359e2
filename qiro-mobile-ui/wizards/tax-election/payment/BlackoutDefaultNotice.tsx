/*
 * Puts the company's blackoutMethod, turned into a title by paymentTitle, into a text that folds
 * open. Both the payment step and the proceeds step show it, so a change here is seen on two
 * pages.
 */
import { ExpandCollapse } from '@zek/responsive-common-ui';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { paymentTitle } from '../methods.ts';
import { useTaxElection } from '../TaxContext.ts';
import styles from './BlackoutDefaultNotice.module.css';

/** Says why a method is chosen already. */
export function BlackoutDefaultNotice() {
  const { configuration } = useTaxElection();
  return (
    <ExpandCollapse title={t('wizard.tax.step1.accordion.title')} className={styles.notice}>
      <p className={text.body}>
        {t('wizard.tax.step1.accordion.notice', {
          blackoutMethod: paymentTitle(configuration.blackoutMethod),
        })}
      </p>
    </ExpandCollapse>
  );
}
