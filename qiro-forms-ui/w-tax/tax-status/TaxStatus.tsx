/*
 * Lets the participant pick a taxable status and then asks whatever that choice makes necessary.
 * Each control passes change a function of the previous answers, and the next render decides from
 * the new answers which sections appear. Only the opened explanation is local state; the rest lies
 * in the shared answers, which is why Citizenship, TaxpayerIds and BeneficialOwner take no props.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useState } from 'react';
import { FieldError } from '../../engine/fields/FieldError.tsx';
import { FormRadioGroup } from '../../engine/fields/FormRadioGroup.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { yesNoAnswers } from '../../engine/fields/yesNoOptions.ts';
import { t } from '../../texts/index.ts';
import {
  askedQuestions,
  asksForCitizenship,
  STATUS_TEXTS,
  withAlienAnswer,
  withTaxableStatus,
} from '../answers/taxStatus.ts';
import { TAXABLE_STATUSES, type TaxableStatus } from '../answers/wTaxAnswers.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { BeneficialOwner } from './BeneficialOwner.tsx';
import { Citizenship } from './Citizenship.tsx';
import { StatusExplanation } from './StatusExplanation.tsx';
import { TaxpayerIds } from './TaxpayerIds.tsx';
import styles from './TaxStatus.module.css';
import { UsPresenceDialog } from './UsPresenceDialog.tsx';

/** The second step: which form the participant has to fill in, and the tax ids for it. */
export function TaxStatus() {
  const { answers, change } = useWizard();
  // The status whose explanation is open, or null. It is kept apart from taxableStatus, so opening
  // an explanation changes no answer.
  const [explained, setExplained] = useState<TaxableStatus | null>(null);
  // While taxableStatus is null, neither the ids nor the beneficial owner show, even if wformType
  // is already 'W9'. With a status chosen, 'W9' shows the ids at once, whereas 'W8' with
  // countryOfCitizenship '' holds them back until a country is given.
  const { taxableStatus, wformType, countryOfCitizenship } = answers;
  // The questions about tax ids differ between the forms, and a W-8BEN is certain only with the citizenship.
  const asksForIds = taxableStatus !== null && (wformType === 'W9' || countryOfCitizenship !== '');

  // What goes with each option of the group. The NONALIEN entry is false until that status is
  // chosen, so askedQuestions runs only for answers to which its questions apply.
  const contents = {
    US: undefined,
    USALIEN: <div className={styles.hint}>{t('form:w.tax.form.us_resident_alien.description')}</div>,
    NONALIEN: taxableStatus === 'NONALIEN' && (
      <div className={classes(page.questions, styles.questions)}>
        {askedQuestions(answers).map(({ name, text }) => (
          <div key={name} className={classes(page.answers, styles.question)}>
            <FormRadioGroup
              title={t(text)}
              data={yesNoAnswers()}
              selectedId={answers[name]}
              handleSelect={(answer) => change((before) => withAlienAnswer(before, name, answer))}
              placement="horizontal"
            />
          </div>
        ))}
      </div>
    ),
  };

  // The dialog has to be mounted on this step: leaveStep opens it by setting showModalId in the
  // session when a W-8BEN shows a US presence, and then does not go on.
  return (
    <>
      <InfoText>{t('form:w.tax.form.tax_form_selection.description')}</InfoText>
      <h3 className={page.heading}>{t('form:w.tax.common.step.heading.participant_information')}</h3>
      <div className={page.answers}>
        <FormRadioGroup
          data={TAXABLE_STATUSES.map((status) => ({
            id: status,
            displayName: (
              <span className={styles.status}>
                <span>{t(STATUS_TEXTS[status])}</span>
                <button
                  type="button"
                  className={styles.info}
                  data-testid="tax-status-info-btn"
                  data-touch-area
                  aria-label={t('form:w.tax.common.modal.title.information')}
                  onClick={() => setExplained(status)}
                >
                  i
                </button>
              </span>
            ),
            content: contents[status],
          }))}
          selectedId={taxableStatus}
          handleSelect={(status) => change((before) => withTaxableStatus(before, status))}
        />
        <FieldError section="taxableStatus" error={answers.objections.taxableStatus} />
      </div>
      {asksForCitizenship(answers) && <Citizenship />}
      {asksForIds && <TaxpayerIds />}
      {taxableStatus && <BeneficialOwner />}
      <UsPresenceDialog />
      <StatusExplanation status={explained} onClose={() => setExplained(null)} />
    </>
  );
}
