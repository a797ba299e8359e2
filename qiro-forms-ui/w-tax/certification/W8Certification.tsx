/*
 * Lays out the treaty questions, then the list of declarations with a single box under them.
 * Ticking stores today's date in certificationsSignatureDate and unticking stores null, so one
 * date stands for all the declarations. In preview two of the hints are dropped, and the box is
 * ticked and locked whatever the date.
 */
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { t } from '../../texts/index.ts';
import { withEdited } from '../answers/remarks.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { Agreement } from './Agreement.tsx';
import { TreatyClaim } from './TreatyClaim.tsx';
import { today } from './today.ts';
import { useSigner } from './useSigner.ts';

/**
 * Shown in this order. The text key is also the React key, so none may appear twice.
 */
const DECLARATIONS = [
  'form:w8.field.description.penalties_of_perjury',
  'form:w8.field.beneficialOwner',
  'form:w8.field.notUsTaxpayer',
  'form:w8.field.formRelatedIncomeRestrictions',
  'form:w8.field.treatyTaxedResident',
  'form:w8.field.brokerTransaction',
  'form:w8.field.description.authorize_provide_agent',
  'form:w8.field.description.certification_declaration',
  'form:w8.field.description.revenue_service',
] as const;

/**
 * SHOWN_AS in objections.ts gathers objections to single declarations under this name: one to
 * brokerTransaction, for instance, appears at this box. Both places must keep the same spelling.
 */
const SIGNATURE = 'authorizedForeignStatusCertificate';

/** What the participant declares on a W-8BEN, signed as a whole, after the claim of a tax treaty. */
export function W8Certification() {
  const isPreviewMode = usePreviewMode();
  const { answers, change } = useWizard();
  const { certificationsSignatureDate: signedOn } = answers;
  const signer = useSigner(signedOn);
  // An entry in checks without a date brings up the mandatory message, ahead of an objection from
  // the services. With no entry, the box can be empty without that message.
  const isTakenBack = answers.checks[SIGNATURE] !== undefined && signedOn === null;
  return (
    <>
      {!isPreviewMode && <InfoText>{t('form:w8.field.text.review_documents')}</InfoText>}
      <section className={page.fields}>
        <h3 className={page.heading}>{t('form:w.field.header.tax_certification')}</h3>
        <TreatyClaim />
        {!isPreviewMode && <InfoText>{t('form:w8.field.description.taxed_resident')}</InfoText>}
      </section>
      <section className={page.fields}>
        <h3 className={page.heading}>{t('form:w.field.header.tax_certification')}</h3>
        {DECLARATIONS.map((text) => (
          <InfoText key={text}>{t(text)}</InfoText>
        ))}
        <Agreement
          label={t('form:w8.field.authorizedForeignStatusCertificate', signer)}
          isGiven={signedOn !== null}
          onChange={(isSigned) =>
            change((before) =>
              withEdited({ ...before, certificationsSignatureDate: isSigned ? today() : null }, SIGNATURE),
            )
          }
          section={SIGNATURE}
          error={isTakenBack ? 'validation.common.is_mandatory' : answers.objections[SIGNATURE]}
        />
      </section>
    </>
  );
}
