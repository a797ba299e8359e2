/*
 * Shows three explanatory texts, a field for the beneficial owner's name and a box whose tick
 * dates the statement. Both controls write through the wizard's change and name the edited path to
 * withEdited. The box is disabled while the name is empty. In preview the name decides the tick,
 * not the date: the box shows ticked if a name is on file.
 */
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import { fieldsOf, withEdited } from '../answers/remarks.ts';
import { EmphasizedText } from '../EmphasizedText.tsx';
import { useWizard } from '../useWizard.ts';
import { Agreement } from './Agreement.tsx';
import { today } from './today.ts';
import { useSigner } from './useSigner.ts';

const ROWS = [{ path: 'beneficialOwnerName', label: 'form:w8.field.beneficialOwnerName' }] as const;

/** The last step of a W-8BEN, which may be left out: that nothing has changed since the beginning of the year. */
export function StatementOfUnchanged() {
  const { answers, change } = useWizard();
  const { beneficialOwnerName, w8StatementSignatureDate: signedOn } = answers;
  // With signedOn null, useSigner puts the current day into the label, so the text beside an
  // unticked box already names the day that a tick would store. Unticking sets the date back to
  // null.
  const signer = useSigner(signedOn);
  return (
    <>
      <InfoText>{t('form:w8.field.description.irs_backup_withholding.1')}</InfoText>
      <InfoText>{t('form:w8.field.description.irs_backup_withholding.2')}</InfoText>
      <InfoText>{t('form:w8.field.description.irs_backup_withholding.3')}</InfoText>
      <FormFields
        rows={ROWS}
        data={fieldsOf(answers, ROWS)}
        onChange={(path, name) =>
          change((before) => withEdited({ ...before, beneficialOwnerName: String(name) }, path))
        }
      />
      <Agreement
        label={<EmphasizedText text={t('form:w8.field.w8StatementOfUnchangedAgreementCheckbox', signer)} />}
        isGiven={signedOn !== null}
        isOnFile={beneficialOwnerName !== ''}
        onChange={(isSigned) =>
          change((before) =>
            withEdited(
              { ...before, w8StatementSignatureDate: isSigned ? today() : null },
              'w8StatementSignature',
            ),
          )
        }
        disabled={beneficialOwnerName === ''}
        section="w8StatementSignature"
        error={answers.objections.w8StatementSignature}
      />
    </>
  );
}
