/*
 * Sums up a form as labels and values: the status, the questions that led to it and the answers
 * about tax ids. The status is taken from the stored answers, where a non-resident alien can be
 * kept under the code of a question instead of NONALIEN. That code is therefore translated back
 * before anything is drawn.
 */
import { readCode } from '@zek/responsive-common-ui/resources';
import { LabelValue } from '../../engine/fields/LabelValue.tsx';
import { t } from '../../texts/index.ts';
import { taxpayerIdTypeText } from '../answers/taxpayerIds.ts';
import { ALIEN_QUESTIONS, STATUS_TEXTS } from '../answers/taxStatus.ts';
import { TAXABLE_STATUSES } from '../answers/wTaxAnswers.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import { ForeignIdList } from './ForeignIdList.tsx';

/** What a submitted form says of the tax status and the tax ids. */
export function FormSummary() {
  const { answers } = useWizard();
  const { stored, taxpayerIdType, taxpayerId, hasForeignTaxId } = answers;
  const storedStatus = readCode(stored.taxableStatus);
  // A code kept by the question at index 1 gives lastYes 1, hence the status NONALIEN and slice(0,
  // 2), which lists the first two questions with a yes. This relies on the order of
  // ALIEN_QUESTIONS: the questions before the stored one count as answered yes too. A code that
  // belongs to no question gives -1, so the status is looked up directly and slice(0, 0) lists
  // nothing.
  const lastYes = ALIEN_QUESTIONS.findIndex(({ keptAs }) => keptAs === storedStatus);
  const status = lastYes < 0 ? TAXABLE_STATUSES.find((id) => id === storedStatus) : 'NONALIEN';
  if (!status && storedStatus) {
    console.warn(
      'WARNING: taxableStatus variable is empty. There is an issue either with user or data/backend.',
    );
  }
  // Whether there is a US id is read from taxpayerIdType: null means no, while both true and false
  // mean yes, and a type without a number shows '-'. The line on foreign ids turns its flag round,
  // because w8NotLegallyRequiredTaxpayerId being true means that there is none.
  return (
    <section className={page.fields} data-testid="substitute-form">
      <h3 className={page.heading}>{t('form:w.tax.common.step.heading.tax_form_selection')}</h3>
      <LabelValue
        data-testid="record-account_type"
        label={t('form:preview.account_type')}
        value={t('form:preview.brokerage')}
      />
      <LabelValue
        data-testid="record-taxable_status"
        label={t('form:w.tax.common.step.label.taxable_status')}
        value={status && t(STATUS_TEXTS[status])}
      />
      {ALIEN_QUESTIONS.slice(0, lastYes + 1).map(({ keptAs, text }) => (
        <LabelValue key={keptAs} data-testid={`record-${keptAs}`} label={t(text)} value={t('yes')} />
      ))}
      <LabelValue
        data-testid="record-do_you_have_taxpayer_id"
        label={t('form:w.tax.form.taxpayer.radio.title.1')}
        value={t(taxpayerIdType === null ? 'no' : 'yes')}
      />
      {taxpayerIdType !== null && (
        <LabelValue
          data-testid="record-ssn_itin"
          label={t('form:w.tax.form.taxpayer.radio.title.2')}
          value={`${t(taxpayerIdTypeText(taxpayerIdType))}: ${taxpayerId || '-'}`}
        />
      )}
      {answers.wformType === 'W8' && hasForeignTaxId && (
        <LabelValue
          data-testid="record-do_you_have_foreign_ids"
          label={t('form:w.tax.form.foreign_taxpayer.radio.title.1')}
          value={t(answers.w8NotLegallyRequiredTaxpayerId ? 'no' : 'yes')}
        />
      )}
      <ForeignIdList />
    </section>
  );
}
