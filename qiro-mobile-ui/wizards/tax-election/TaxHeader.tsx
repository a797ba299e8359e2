/*
 * Gives the steps of the tax election a common header, with the facts of the grant in its tooltip.
 * The number of the VERIFY step serves as the total, so the count ends there and leaves out the
 * success screen.
 */
import { DetailsList } from '../frame/DetailsList.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import { grantTypeOf } from './grantTypes.ts';
import { useTaxElection } from './TaxContext.ts';
import styles from './TaxHeader.module.css';
import { TAX_PATH } from './taxPath.ts';

/** The header of a step that asks, with what the election is for behind its symbol. */
export function TaxHeader({ title }: { title: string }) {
  const { details, step, numberOf } = useTaxElection();
  const grantType = grantTypeOf(details.grantType);
  // Without a known grant type the tooltip gets no content, rather than an empty box.
  return (
    <WizardStepHeader
      title={title}
      stepCurrent={numberOf(step)}
      stepTotal={numberOf(TAX_PATH.VERIFY)}
      info={t('wizard.tax.step1.subtitle.info')}
      tooltipContent={
        grantType && (
          <div className={styles.details}>
            <DetailsList fields={grantType.details} record={details} context={{ t }} />
          </div>
        )
      }
    />
  );
}
