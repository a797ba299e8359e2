/*
 * Asks whether there are tax ids from other countries and shows what follows from the answer: rows
 * of country and id for yes, a checkbox with the attestation for no. The answers live in the
 * wizard, and each control hands change a function that works on the latest answers. An objection
 * to the foreign ids as a whole appears below either branch.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { newField } from '../../engine/field.ts';
import { FieldError } from '../../engine/fields/FieldError.tsx';
import { FormField } from '../../engine/fields/FormField.tsx';
import { FormRadioGroup } from '../../engine/fields/FormRadioGroup.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { yesNoAnswers } from '../../engine/fields/yesNoOptions.ts';
import { scrollIntoViewSoon } from '../../engine/scrollIntoViewSoon.ts';
import { t } from '../../texts/index.ts';
import {
  withAnotherCountry,
  withForeignAnswer,
  withForeignCountry,
  withForeignId,
} from '../answers/taxpayerIds.ts';
import { useCountryOptions } from '../useCountryOptions.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import styles from './ForeignIds.module.css';

/** Asks for the tax ids of other countries, or for the attestation that there need be none. */
export function ForeignIds() {
  const { answers, change } = useWizard();
  // As long as the question is unanswered, the value is neither 'YES' nor 'NO' and neither part
  // below is shown.
  const { hasForeignTaxId, w8NotLegallyRequiredTaxpayerId: isAttested } = answers;
  return (
    <section className={classes(page.questions, styles.box)} data-testid="section-foreign-taxpayer-id">
      <div className={page.answers}>
        <FormRadioGroup
          title={t('form:w.tax.form.foreign_taxpayer.radio.title.1')}
          data={yesNoAnswers()}
          selectedId={hasForeignTaxId}
          handleSelect={(answer) => change((before) => withForeignAnswer(before, answer))}
          placement="horizontal"
        />
      </div>
      {hasForeignTaxId === 'YES' && <ForeignRows />}
      {hasForeignTaxId === 'NO' && (
        <div className={page.fields}>
          <InfoText>{t('form:w8.foreign_taxpayer.info')}</InfoText>
          <FormField
            path="w8NotLegallyRequiredTaxpayerId"
            label="form:w9.field.w8NotLegallyRequiredTaxpayerId"
            renderer="checkBox"
            field={newField(isAttested)}
            onChange={() => change((before) => ({ ...before, w8NotLegallyRequiredTaxpayerId: !isAttested }))}
          />
        </div>
      )}
      <FieldError section="w8ForeignTaxPayerInfo" error={answers.objections.w8ForeignTaxPayerInfo} />
    </section>
  );
}

/**
 * Lists one pair of fields for each foreign tax id, with a button that adds another. A row is
 * known by its index alone, which is used for its key, its paths and its updates.
 */
function ForeignRows() {
  const { answers, change } = useWizard();
  const rows = answers.w8ForeignTaxPayerInfo;
  // A row without a country yet counts as an empty name, so the list holds plain strings.
  const taken = rows.map(({ taxpayerCountry }) => taxpayerCountry ?? '');
  const { options } = useCountryOptions('CDB', ...taken);

  // Before the change, the number of rows equals the index of the row to come: with two rows, the
  // new one is taxpayerCountry_2. This relies on the new row being added at the end and on the
  // path serving as element id.
  function addCountry() {
    change(withAnotherCountry);
    // Passes a function and not the element, because the new row is not in the document until
    // React has rendered it.
    scrollIntoViewSoon(() => document.getElementById(`taxpayerCountry_${rows.length}`));
  }

  // A row offers its own country and those that no row has taken. With FRANCE and SPAIN chosen,
  // the first row still lists FRANCE but not SPAIN; without the exception for its own country, its
  // selection would vanish from its options.
  return (
    <div className={page.fields}>
      {rows.map(({ taxpayerCountry, taxpayerId, error }, index) => (
        <div key={index} className={page.fields}>
          <FormField
            path={`taxpayerCountry_${index}`}
            label="form:w8.field.w8ForeignCountry"
            renderer="comboBox"
            options={options.filter(({ name }) => name === taxpayerCountry || !taken.includes(name))}
            field={newField(taxpayerCountry)}
            onChange={(country) => change((before) => withForeignCountry(before, index, String(country)))}
          />
          <FormField
            path={`taxpayerId_${index}`}
            label="form:w8.field.w8ForeignTaxId"
            field={{ ...newField(taxpayerId), isValid: !error, error: error ?? '' }}
            onChange={(id) => change((before) => withForeignId(before, index, String(id)))}
          />
        </div>
      ))}
      <button type="button" className={styles.add} data-testid="add-country-btn" onClick={addCountry}>
        <span className={styles.plus} aria-hidden>
          +
        </span>{' '}
        {t('form:w8.button.add_country')}
      </button>
    </div>
  );
}
