/*
 * Renders the section with the participant's share limit, taken from onFile.maxSharesPurchasable,
 * under the company's terms. The number itself is always in view, while the longer explanation,
 * the refund note and the worked example sit inside ShowMore. Everything is read from the Espp
 * context, so the component takes no props and has to be rendered where useEspp works.
 */
import { ShowMore } from '@zek/responsive-common-ui';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import styles from './MaximumShares.module.css';

/** How many shares can be bought at most, and how that comes about. */
export function MaximumShares() {
  const { onFile, companyName, wording } = useEspp();
  // The wording texts get their values by number, so the company name goes in under key 0, whereas
  // t above the fold takes it by the name company. Texts called without this object, such as the
  // refund note and example parts 1 to 4, are passed no values.
  const company = { 0: companyName };
  return (
    <section>
      <h2 className={styles.title}>{t('wizard.model.view.details.maximum.shares.purchasable.title')}</h2>
      <p className={styles.terms}>
        {t('wizard.model.view.details.per.companys.terms', { company: companyName })}:{' '}
        {onFile.maxSharesPurchasable}
      </p>
      <ShowMore
        showMoreLabel={t('wizard.model.view.details.show.more.button.label')}
        showLessLabel={t('wizard.model.view.details.show.less.button.label')}
      >
        <p className={text.body}>{wording('notification.maxsharespurchasable.Body', company)}</p>
        <h3 className={styles.subtitle}>{t('wizard.model.view.details.actual.shares.purchased.title')}</h3>
        <p className={text.body}>{wording('notification.atualsharespurchased.Body', company)}</p>
        <h3 className={styles.subtitle}>{t('wizard.model.view.details.potential.refund.title')}</h3>
        <p className={text.body}>{wording('notification.potentialrefund.Body')}</p>
        <div className={styles.example}>
          <p className={text.body}>{wording('notification.example.Header')}</p>
          <p className={text.body}>{wording('notification.example.Body0', company)}</p>
          {[1, 2, 3, 4].map((part) => (
            <p key={part} className={text.body}>
              {wording(`notification.example.Body${part}`)}
            </p>
          ))}
        </div>
      </ShowMore>
    </section>
  );
}
