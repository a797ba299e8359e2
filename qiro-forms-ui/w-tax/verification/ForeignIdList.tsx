/*
 * Lists the foreign tax ids that completeRows finds in the answers, each as a country and a
 * number, and renders nothing where there are none.
 */
import { LabelValue } from '../../engine/fields/LabelValue.tsx';
import { usePreviewMode } from '../../engine/previewMode.ts';
import { t } from '../../texts/index.ts';
import { completeRows } from '../answers/taxpayerIds.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';

/** The tax ids of other countries on a W-8BEN, where there are any. */
export function ForeignIdList() {
  const isPreviewMode = usePreviewMode();
  const { answers } = useWizard();
  // Any type but 'W8' yields an empty list, so such a form leaves by the return below and shows no
  // bare section.
  const rows = answers.wformType === 'W8' ? completeRows(answers) : [];
  if (rows.length === 0) return null;
  // The index can serve as key because these rows are only displayed, with no input whose state
  // could move to another row.
  return (
    <section className={page.fields} data-testid="section-foreign_taxpayer_ids">
      {!isPreviewMode && <h3 className={page.heading}>{t('form:w.tax.common.step.heading.foreign_rows')}</h3>}
      {rows.map(({ taxpayerCountry, taxpayerId }, index) => (
        <div key={index} className={page.fields}>
          <LabelValue
            data-testid="row-foreign-country"
            label={t('form:w.tax.common.step.foreign.country')}
            value={taxpayerCountry}
          />
          <LabelValue
            data-testid="row-foreign-taxpayer-id"
            label={t('form:w.tax.common.step.foreign.taxpayer_id')}
            value={taxpayerId}
          />
        </div>
      ))}
    </section>
  );
}
