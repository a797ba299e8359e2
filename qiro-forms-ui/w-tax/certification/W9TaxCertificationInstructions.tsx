/*
 * Explains the certifications and keeps the consent as a plain boolean, without a date. In preview
 * the box shows ticked whatever that boolean holds.
 */
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import { useWizard } from '../useWizard.ts';
import { Agreement } from './Agreement.tsx';

/** The last step of a W-9: what the certifications mean. */
export function W9TaxCertificationInstructions() {
  // The parameter of the onChange callback doubles as the property name in the new answers, so
  // renaming it alone would write to another field.
  const { answers, change } = useWizard();
  return (
    <>
      <InfoText>{t('form:w9.field.description.certification_instructions')}</InfoText>
      <InfoText>{t('form:w9.field.description.declaration_perjury')}</InfoText>
      <InfoText>{t('form:w9.field.description.internal_revenue_service')}</InfoText>
      <Agreement
        label={t('form:w9.field.checkboxAgreeRequestTaxpayerId')}
        isGiven={answers.checkboxAgreeRequestTaxpayerId}
        onChange={(checkboxAgreeRequestTaxpayerId) =>
          change((before) => ({ ...before, checkboxAgreeRequestTaxpayerId }))
        }
      />
    </>
  );
}
