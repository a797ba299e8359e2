/*
 * Puts a whole form on one page: summary, details, certification and a closing section that
 * depends on the form type. FormSummary and VerifyInformation get no props and read the answers
 * through useWizard themselves.
 */
import { t } from '../../texts/index.ts';
import { StatementOfUnchanged } from '../certification/StatementOfUnchanged.tsx';
import { TaxCertification } from '../certification/TaxCertification.tsx';
import { W9TaxCertificationInstructions } from '../certification/W9TaxCertificationInstructions.tsx';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { FormSummary } from './FormSummary.tsx';
import { VerifyInformation } from './VerifyInformation.tsx';

/** A submitted form, to be read only. */
export function WTaxPreview() {
  const { answers } = useWizard();
  // Heading and body of the closing section both follow this flag, so they have to change
  // together. A type of null counts as a W-9.
  const isW8 = answers.wformType === 'W8';
  return (
    <div className={page.step} data-testid="container-w-tax-form-preview-mode">
      <FormSummary />
      <VerifyInformation />
      <TaxCertification />
      <section className={page.fields}>
        <h3 className={page.heading}>
          {t(
            isW8
              ? 'form:section.subtitle.w8_statement_of_unchanged_status'
              : 'form:w.tax.common.step.heading.W9_TAX_CERTIFICATION_INSTRUCTIONS',
          )}
        </h3>
        {isW8 ? <StatementOfUnchanged /> : <W9TaxCertificationInstructions />}
      </section>
    </div>
  );
}
