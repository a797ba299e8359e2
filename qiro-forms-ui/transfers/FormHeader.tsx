/*
 * Renders the instructions that transferForms lists for the form type, then a link with the guide
 * text that opens the instructions for that same type. A model without instructions, as achForm
 * is, gets the link alone.
 */
import { InfoText } from '../engine/fields/InfoText.tsx';
import { LinkText } from '../engine/fields/LinkText.tsx';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { openInstructions } from '../open-form/openInstructions.ts';
import { t } from '../texts/index.ts';
import styles from './FormHeader.module.css';
import { transferForms } from './transferForms.ts';

/** What to know before a form is filled in, and where to read more. */
export function FormHeader({ formType }: { formType: TransferFormType }) {
  const { instructions, guide } = transferForms[formType];
  return (
    <div className={styles.header}>
      {instructions?.map((text) => (
        <InfoText key={text}>{t(text)}</InfoText>
      ))}
      <LinkText text={t(guide)} onClick={() => openInstructions(formType)} />
    </div>
  );
}
