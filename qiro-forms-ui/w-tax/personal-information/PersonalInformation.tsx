/*
 * Collects the birth date and the two addresses, with the name shown read-only. One country list
 * serves both address blocks, so the fields wait behind a skeleton until it has loaded, and a
 * failed load replaces the whole step. Edits go through the wizard's change as functions of the
 * previous answers. The Puerto Rico dialog stands here once, outside the blocks, which open it by
 * its id.
 */
import { FailurePanel } from '../../engine/FailurePanel.tsx';
import { newField } from '../../engine/field.ts';
import { FormField } from '../../engine/fields/FormField.tsx';
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import { readBirthDate } from '../answers/readWTaxForm.ts';
import { fieldsOf, withEdited } from '../answers/remarks.ts';
import { useCountryOptions } from '../useCountryOptions.ts';
import { useWizard } from '../useWizard.ts';
import { WizardDialog } from '../WizardDialog.tsx';
import page from '../wizardPage.module.css';
import { AddressBlock } from './AddressBlock.tsx';
import { AddressSkeleton } from './AddressSkeleton.tsx';
import { birthDateRow, confirmationRow } from './personalRows.ts';

/** The first step: who the participant is, and where home is. */
export function PersonalInformation() {
  // The name in the answers goes first; an empty participantName falls back to
  // participant.fullName.
  const { answers, participant, change, closeModal } = useWizard();
  // The countries already entered in both addresses are passed along with the request, and the
  // resulting options go to the two blocks alike.
  const { options, isLoading, error, reload } = useCountryOptions(
    'CDB',
    answers.address.country,
    answers.mailingAddress.country,
  );
  // Stands after the hooks of this component, because React needs them to run in the same order on
  // each render; a return further up could skip one.
  if (error !== null) return <FailurePanel onRefresh={reload} />;

  // Kept in a variable because the same row describes the field and picks its data. An edited date
  // passes through readBirthDate before it is stored.
  const birthDate = birthDateRow(answers);
  return (
    <>
      <InfoText>{t('form:w9.step.personal_information.description')}</InfoText>
      {isLoading ? (
        <AddressSkeleton />
      ) : (
        <>
          <h3 className={page.heading}>{t('form:w.tax.common.step.heading.personal_information')}</h3>
          <div className={page.fields}>
            <FormField
              path="fullName"
              label="form:w.tax.common.fullName"
              readOnly
              field={newField(answers.participantName || participant.fullName)}
              onChange={() => {}}
            />
            <FormFields
              rows={[birthDate]}
              data={fieldsOf(answers, [birthDate])}
              onChange={(path, date) =>
                change((before) => withEdited({ ...before, birthDate: readBirthDate(date) }, path))
              }
            />
          </div>
          <AddressBlock section="address" countries={options}>
            <FormFields
              rows={[confirmationRow]}
              data={fieldsOf(answers, [confirmationRow])}
              onChange={(path, isConfirmed) =>
                change((before) =>
                  withEdited({ ...before, checkboxAddressNotInPOBox: isConfirmed === true }, path),
                )
              }
            />
          </AddressBlock>
          <AddressBlock section="mailingAddress" countries={options} />
        </>
      )}
      <WizardDialog
        modalId="MODAL_PUERTO_RICO_NOT_COUNTRY"
        title={t('form:w.tax.modal.puerto_rico_not_country.title')}
        buttons={[{ label: t('close'), primary: true, onClick: closeModal }]}
      >
        {t('form:w.tax.modal.puerto_rico_not_country.body')}
      </WizardDialog>
    </>
  );
}
