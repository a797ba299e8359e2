/*
 * Shows the taxpayer id outside preview, then a numbered list of certifications with one box for
 * all of them. The tick is kept as a date in certificationsSignatureDate, the same field that the
 * W-8BEN uses. Unlike there, the box gets no section or error: noticesOf finds no place for
 * signature objections on a W-9 and returns them as notices.
 */
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { t } from '../../texts/index.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { Agreement } from './Agreement.tsx';
import { today } from './today.ts';
import { useSigner } from './useSigner.ts';

const CERTIFICATIONS = [
  'form:w9.field.taxpayerNumberCorrect',
  'form:w9.field.exemptFromBackupWithholding',
  'form:w9.field.usTaxPayer',
  'form:w9.field.exemptFromFatca',
] as const;

/** What the participant declares on a W-9, signed as a whole. */
export function W9Certification() {
  const isPreviewMode = usePreviewMode();
  const { answers, change } = useWizard();
  const { certificationsSignatureDate: signedOn, taxpayerId } = answers;
  // While signedOn is null the label carries the current day, afterwards the day of the tick. In
  // preview the submission date, if there is one, takes precedence.
  const signer = useSigner(signedOn);
  return (
    <>
      {!isPreviewMode && (
        <div className={page.fields}>
          <div className={page.question}>{t('form:w9.title.substitute.w9.request')}</div>
          <InfoText>
            {t('form:w9.text.ssn.tin')} {taxpayerId}
          </InfoText>
        </div>
      )}
      <section className={page.fields}>
        <h3 className={page.heading}>{t('form:w.field.header.tax_certification')}</h3>
        <InfoText>{t('form:w9.field.description.penalties_of_perjury_certify')}</InfoText>
        <ol className={page.certifications}>
          {CERTIFICATIONS.map((text) => (
            <li key={text}>{t(text)}</li>
          ))}
        </ol>
        <Agreement
          label={t('form:w9.field.allPerjuryCheckboxesInOne', signer)}
          isGiven={signedOn !== null}
          onChange={(isSigned) =>
            change((before) => ({ ...before, certificationsSignatureDate: isSigned ? today() : null }))
          }
        />
      </section>
    </>
  );
}
