/*
 * Shows the type of beneficial owner as a radio group with a single answer that is already
 * selected and cannot be changed. Nothing is read from or written to the answers.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { FormRadioGroup } from '../../engine/fields/FormRadioGroup.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import page from '../wizardPage.module.css';

/** Says that only a person can own the account. */
export function BeneficialOwner() {
  // Disabled and selected by its own id below, so the group needs no handler for a choice.
  const individual = {
    id: 'individual',
    displayName: t('form:w.tax.beneficial_owner.type.individual'),
    disabled: true,
  };
  return (
    <section className={page.fields}>
      <h3 className={page.heading}>{t('form:w.tax.form.title.beneficialOwnerType')}</h3>
      <div className={classes(page.answers, page.legible, page.settled)}>
        <FormRadioGroup data={[individual]} selectedId={individual.id} />
      </div>
      <InfoText>{t('form:w.tax.form.text.beneficialOwnerType')}</InfoText>
    </section>
  );
}
