import { Checkbox } from '@zek/responsive-common-ui';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../engine/texts/index.ts';
import { useWireForm } from '../../engine/WireFormContext.ts';
import { useWizard } from '../useWizard.ts';

/** The last step of a W-9: what the certifications mean. */
export function W9TaxCertificationInstructions() {
  const { isPreviewMode } = useWireForm();
  const { answers, change } = useWizard();
  const isRead = answers.checkboxAgreeRequestTaxpayerId;
  return (
    <>
      <InfoText>{t('form:w9.field.description.certification_instructions')}</InfoText>
      <InfoText>{t('form:w9.field.description.declaration_perjury')}</InfoText>
      <InfoText>{t('form:w9.field.description.internal_revenue_service')}</InfoText>
      <Checkbox
        markOnLabelClick
        label={t('form:w9.field.checkboxAgreeRequestTaxpayerId')}
        checked={isPreviewMode || isRead}
        disabled={isPreviewMode}
        onClick={() => change((before) => ({ ...before, checkboxAgreeRequestTaxpayerId: !isRead }))}
      />
    </>
  );
}
