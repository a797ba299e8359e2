/*
 * Asks for the US tax id, with a single field on a W-9 and question by question otherwise. Both
 * ways end in UsNumber, which reads and writes taxpayerId in the shared answers. In the longer
 * way, a yes to the first question brings up the choice of number type, and the type in turn makes
 * the field usable.
 */
import type { InputDescriptor } from '../../engine/fields/FieldDescriptor.ts';
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { FormRadioGroup } from '../../engine/fields/FormRadioGroup.tsx';
import { yesNoAnswers } from '../../engine/fields/yesNoOptions.ts';
import { t } from '../../texts/index.ts';
import { fieldsOf } from '../answers/remarks.ts';
import {
  taxpayerIdFailure,
  taxpayerIdTypeText,
  withTaxpayerId,
  withUsAnswer,
} from '../answers/taxpayerIds.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { ForeignIds } from './ForeignIds.tsx';
import styles from './TaxpayerIds.module.css';

/**
 * One text for both ways: the W-9 field gets it as its question, the W-8BEN radio group as its
 * title.
 */
const NUMBER_QUESTION = 'form:w.tax.form.taxpayer.radio.title.2';

/** The ids by which tax offices know the participant. */
export function TaxpayerIds() {
  const { answers, change } = useWizard();
  // Any type other than 'W9', null included, takes the longer way below.
  if (answers.wformType === 'W9') {
    return (
      <section className={page.fields} data-testid="section-taxpayer-w9">
        <div className={page.question}>{t(NUMBER_QUESTION)}</div>
        <UsNumber label="form:w.field.socialSecurityNumber" question={NUMBER_QUESTION} />
      </section>
    );
  }
  // The number field is inert only while taxpayerIdType is null. The comparison has to be with
  // null, since false is a full answer, an ITIN, and a plain truth test would keep the field
  // locked for it.
  return (
    <>
      <section className={page.questions}>
        <div className={page.answers} data-testid="section-taxpayer-w8">
          <FormRadioGroup
            title={t('form:w.tax.form.taxpayer.radio.title.1')}
            data={yesNoAnswers()}
            selectedId={answers.hasUsTaxId}
            handleSelect={(answer) => change((before) => withUsAnswer(before, answer))}
            placement="horizontal"
          />
        </div>
        {answers.hasUsTaxId === 'YES' && (
          <div className={page.questions} data-testid="section-provide-taxpayer-w8">
            <div className={page.answers}>
              <FormRadioGroup
                title={t(NUMBER_QUESTION)}
                data={[true, false].map((id) => ({ id, displayName: t(taxpayerIdTypeText(id)) }))}
                selectedId={answers.taxpayerIdType}
                handleSelect={(taxpayerIdType) => change((before) => ({ ...before, taxpayerIdType }))}
                placement="horizontal"
              />
            </div>
            <div className={styles.number} inert={answers.taxpayerIdType === null}>
              <UsNumber label="form:w.field.taxPayerNumber" />
            </div>
          </div>
        )}
      </section>
      <ForeignIds />
    </>
  );
}

function UsNumber({ label, question }: Pick<InputDescriptor, 'label' | 'question'>) {
  // The rule judges the answers of this render as a whole and not just the typed value, so the
  // rows have to be built anew each time; kept rows would go on judging old answers.
  const { answers, change } = useWizard();
  const rows = [
    { path: 'taxpayerId', label, question, inputMode: 'numeric', rules: [() => taxpayerIdFailure(answers)] },
  ] as const;
  // The handler can ignore the path it is given because there is just one row.
  return (
    <FormFields
      rows={rows}
      data={fieldsOf(answers, rows)}
      onChange={(_, taxpayerId) => change((before) => withTaxpayerId(before, String(taxpayerId)))}
    />
  );
}
