/*
 * Renders three yes/no questions about a tax treaty and, when asksForTreatyCountry says so, a
 * country picker between the second and the third. An answer goes through withTreatyAnswer into
 * the shared wizard answers, and the next render decides from them which questions are open. The
 * country list is requested in the parent and handed down to the picker, which deals with its
 * loading and failure.
 */
import { SkeletonPreloader } from '@zek/responsive-common-ui';
import { FailurePanel } from '../../engine/FailurePanel.tsx';
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { FormRadioGroup } from '../../engine/fields/FormRadioGroup.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { translateFieldError } from '../../engine/fields/translateFieldError.ts';
import { yesNoBooleans } from '../../engine/fields/yesNoOptions.ts';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { type FormText, t } from '../../texts/index.ts';
import { fieldsOf, withEdited } from '../answers/remarks.ts';
import {
  asksForTreatyCountry,
  type TreatyQuestion,
  treatyCountryFailure,
  withTreatyAnswer,
} from '../answers/treaty.ts';
import { useCountryOptions } from '../useCountryOptions.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';

/** Asks whether a tax treaty lowers the taxes that are withheld. */
export function TreatyClaim() {
  const isPreviewMode = usePreviewMode();
  const { answers } = useWizard();
  // Loaded with the screen, so that the list is there once a treaty is claimed. A submitted form may name a country
  // whose treaty has ended since: its preview looks among all countries.
  const countries = useCountryOptions(isPreviewMode ? 'CDB' : 'CDB_TAX_TREATY', answers.taxTreatyCountry);
  // An unanswered claim counts as not claimed, which keeps both later questions disabled. The last
  // one tests the residence for an explicit false instead: with the claim true and the residence
  // unanswered it is open, and a No to the residence closes it.
  const isClaimed = answers.taxTreatyClaimed === true;
  return (
    <div className={page.questions} data-testid="section-tax-certification">
      <Question name="taxTreatyClaimed" text="form:w8.field.taxTreatyClaimed" />
      <Question
        name="residentOfTaxTreatyCountry"
        text="form:w8.field.residentOfTaxTreatyCountry"
        disabled={!isClaimed}
      />
      {asksForTreatyCountry(answers) && <TreatyCountry countries={countries} />}
      <Question
        name="residentIncomeTaxTreaty"
        text="form:w8.field.residentIncomeTaxTreaty"
        disabled={!isClaimed || answers.residentOfTaxTreatyCountry === false}
      />
    </div>
  );
}

interface QuestionProps {
  /**
   * Serves as the key of the selected answer, of its objection and of the change, so it must match
   * the field name in the answers.
   */
  name: TreatyQuestion;
  text: FormText;
  disabled?: boolean;
}

function Question({ name, text, disabled }: QuestionProps) {
  const { answers, change } = useWizard();
  const objection = answers.objections[name];
  return (
    <div className={page.answers}>
      <FormRadioGroup
        title={t(text)}
        data={yesNoBooleans(disabled)}
        selectedId={answers[name]}
        handleSelect={(answer) => change((before) => withTreatyAnswer(before, name, answer))}
        placement="horizontal"
        isValid={!objection}
        errorMessage={objection && translateFieldError(objection)}
      />
    </div>
  );
}

function TreatyCountry({ countries }: { countries: ReturnType<typeof useCountryOptions> }) {
  const { answers, change, ...journey } = useWizard();
  const { options, isLoading, error, reload } = countries;
  // Only this block gives way to the failure panel; the yes/no questions around it stay in place.
  if (error !== null) return <FailurePanel onRefresh={reload} />;

  // Built on each render because the rule closes over the current answers and the rest of the
  // wizard context, and ignores the value it is given.
  const rows = [
    {
      path: 'taxTreatyCountry',
      label: 'form:field.country',
      renderer: 'comboBox',
      isRequired: true,
      rules: [() => treatyCountryFailure(answers, journey)],
    },
  ] as const;
  return (
    <div className={page.fields}>
      <InfoText>{t('form:w8.field.description.certification.description')}</InfoText>
      {isLoading ? (
        <SkeletonPreloader style={{ height: 68 }} />
      ) : (
        <FormFields
          rows={rows}
          data={fieldsOf(answers, rows)}
          options={{ taxTreatyCountry: options }}
          onChange={(path, country) =>
            change((before) => withEdited({ ...before, taxTreatyCountry: String(country) }, path))
          }
        />
      )}
    </div>
  );
}
