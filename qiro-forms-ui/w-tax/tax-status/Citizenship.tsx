/*
 * Asks for the country of citizenship and stores the choice at once. If the choice is the United
 * States while the form is still a W-8BEN, a dialog opens after the change has been made.
 * Confirming therefore just closes the dialog, and cancelling has to undo the answer.
 */
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import { fieldsOf } from '../answers/remarks.ts';
import { withCitizenship } from '../answers/taxStatus.ts';
import { isUnitedStates } from '../answers/wTaxAnswers.ts';
import { useCountryOptions } from '../useCountryOptions.ts';
import { useWizard } from '../useWizard.ts';
import { WizardDialog } from '../WizardDialog.tsx';
import page from '../wizardPage.module.css';

/**
 * Used both to derive the fields and to render them, so the two agree on the path.
 */
const ROWS = [
  {
    path: 'countryOfCitizenship',
    label: 'form:w9.field.countryOfCitizenship',
    renderer: 'comboBox',
  },
] as const;

/** Asks for the citizenship. Choosing the United States turns a W-8BEN into a W-9. */
export function Citizenship() {
  const { answers, change, openModal, closeModal } = useWizard();
  const { options } = useCountryOptions('CDB', answers.countryOfCitizenship);

  const choose = (country: string) => {
    // Uses the form type from before the change, since the change itself can make it a W-9.
    // Someone already on a W-9 gets no dialog.
    const isSurprising = isUnitedStates(country) && answers.wformType === 'W8';
    change((before) => withCitizenship(before, country));
    if (isSurprising) openModal('COUNTRY_US_CONFIRMATION_MODAL');
  };
  // Leaves the citizenship empty instead of restoring the country chosen before. Closing the
  // dialog by other means than its buttons ends here too.
  const takeBack = () => {
    change((before) => withCitizenship(before, ''));
    closeModal();
  };

  return (
    <section className={page.fields} data-testid="section-country-selection">
      <InfoText>{t('form:w.tax.form.country_of_citizenship.description')}</InfoText>
      <FormFields
        rows={ROWS}
        data={fieldsOf(answers, ROWS)}
        options={{ countryOfCitizenship: options }}
        onChange={(_, country) => choose(String(country))}
      />
      <WizardDialog
        modalId="COUNTRY_US_CONFIRMATION_MODAL"
        title={t('form:w.tax.common.modal.title.confirmation')}
        onClose={takeBack}
        buttons={[
          { label: t('cancel'), onClick: takeBack },
          { label: t('confirm'), onClick: closeModal, primary: true },
        ]}
      >
        {t('form:w.tax.form.confirm_country_usa')}
      </WizardDialog>
    </section>
  );
}
