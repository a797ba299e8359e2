import { DetailsList } from '../frame/DetailsList.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import { grantTypeOf } from './grantTypes.ts';
import { useTaxElection } from './TaxContext.ts';
import styles from './TaxHeader.module.css';

const STEPS = 3;

export interface TaxHeaderProps {
  title: string;
  stepCurrent: number;
}

/** The header of a step that asks, with what the election is for behind its symbol. */
export function TaxHeader({ title, stepCurrent }: TaxHeaderProps) {
  const { details } = useTaxElection();
  const grantType = grantTypeOf(details.grantType);
  return (
    <WizardStepHeader
      title={title}
      stepCurrent={stepCurrent}
      stepTotal={STEPS}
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
