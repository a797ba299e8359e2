import { CustomInput } from '@zek/responsive-common-ui';
import { useEffect, useRef } from 'react';
import { useMarkedWrong } from '../../frame/useMarkedWrong.ts';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import text from '../../frame/wizardText.module.css';
import { type TextKey, t } from '../../texts/index.ts';
import { isRateValid, type RateName } from '../election.ts';
import { useTaxElection } from '../TaxContext.ts';
import type { RateRule } from '../taxRecords.ts';
import styles from './AdditionalWithholding.module.css';

/** Lets the participant have more withheld, within the company's bounds. */
export function AdditionalWithholding() {
  const { configuration } = useTaxElection();
  return (
    <section>
      <WizardSpacer style={{ margin: '24px 0' }} />
      <h2 className={styles.title}>{t('wizard.section.additional.tax.withhold.title')}</h2>
      <p className={text.body}>{t('wizard.section.additional.tax.withhold.desc')}</p>
      <Rate
        name="federalRate"
        rule={configuration.federal}
        label="wizard.section.additional.tax.withhold.field.label.federal"
        error="wizard.section.additional.tax.withhold.field.error.federal"
      />
      <Rate
        name="stateRate"
        rule={configuration.state}
        label="wizard.section.additional.tax.withhold.field.label.state"
        error="wizard.section.additional.tax.withhold.field.error.state"
      />
    </section>
  );
}

interface RateProps {
  name: RateName;
  rule: RateRule;
  label: TextKey;
  error: TextKey;
}

/** Stands for a text that is no number, such as "30.5-": browsers tell nothing else of it than that it is there. */
const NO_NUMBER = 'NaN';

function Rate({ name, rule, label, error }: RateProps) {
  const { election, answer } = useTaxElection();
  const rate = election[name];
  const isWrong = useMarkedWrong(!isRateValid(rate, rule));
  const field = useRef<HTMLDivElement>(null);
  // The last field stands at the end of the page, where its message would open out of sight.
  useEffect(() => {
    if (isWrong) field.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [isWrong]);
  return (
    <div ref={field} className={styles.rate}>
      <CustomInput
        uniqueID={name}
        label={t.code(label)}
        inputType="number"
        inputProps={{
          inputMode: 'decimal',
          onInput: ({ currentTarget: { validity, value } }) =>
            answer({ [name]: validity.badInput ? NO_NUMBER : value }),
        }}
        value={rate === NO_NUMBER ? '' : rate}
        isValid={!isWrong}
        errorMessage={t.code(error)}
        // Unlike "onInput", it does not hear of a first sign that is no number.
        onChange={() => {}}
      />
      <p className={text.label}>
        {t('wizard.section.additional.tax.withhold.label.percent.min.max', {
          minValue: rule.min,
          maxValue: rule.max,
        })}
      </p>
    </div>
  );
}
