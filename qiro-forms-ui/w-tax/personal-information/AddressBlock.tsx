/*
 * Draws the heading, fields and hints of the address that section names, and writes edits back to
 * the wizard's answers. An edit reaches enter as a path, is resolved to a field of this section
 * and is stored through withAddressField. The mailing address also gets a switch that hands the
 * inverted state to withSameAddress.
 */
import { ToggleSwitch } from '@zek/responsive-common-ui';
import { type ReactNode, useId } from 'react';
import type { ListOption } from '../../engine/fields/FormField.tsx';
import { FormFields } from '../../engine/fields/FormFields.tsx';
import { InfoText } from '../../engine/fields/InfoText.tsx';
import { t } from '../../texts/index.ts';
import { fieldsOf } from '../answers/remarks.ts';
import { ADDRESS_FIELDS, type AddressSection, isUnitedStates } from '../answers/wTaxAnswers.ts';
import { useWizard } from '../useWizard.ts';
import page from '../wizardPage.module.css';
import styles from './AddressBlock.module.css';
import { isPuertoRico, withAddressField, withSameAddress } from './addresses.ts';
import { addressRows } from './personalRows.ts';

const TITLES = {
  address: 'form:w9.section.subtitle.address',
  mailingAddress: 'form:w9.section.subtitle.mailingAddress',
} as const;

export interface AddressBlockProps {
  /**
   * Used as the key into the answers and as the prefix of the field paths, as in address.country.
   */
  section: AddressSection;
  countries: readonly ListOption[];
  /** What is asked about the address beside its fields. */
  children?: ReactNode;
}

/** One of the two addresses. */
export function AddressBlock({ section, countries, children }: AddressBlockProps) {
  const { answers, words, change, openModal } = useWizard();
  const rows = addressRows(answers, section, words);
  // Both blocks stand on one page, so a fixed heading id would occur twice and aria-labelledby
  // could point to the wrong heading.
  const titleId = useId();
  const isSame = answers.addressIsSameAsMailingAddress;

  function enter(path: string, value: unknown) {
    // In the mailing block, mailingAddress.zip gives zip, while address.zip finds nothing and is
    // ignored. The lookup also narrows the plain string to the field type that withAddressField
    // takes.
    const field = ADDRESS_FIELDS.find((name) => path === `${section}.${name}`);
    if (!field) return;
    change((before) => withAddressField(before, section, field, String(value)));
    // The change has been handed on before the dialog opens, and opening it does not undo the
    // choice. PersonalInformation renders the dialog under this id.
    if (field === 'country' && isPuertoRico(String(value))) openModal('MODAL_PUERTO_RICO_NOT_COUNTRY');
  }

  return (
    <section aria-labelledby={titleId} className={page.fields}>
      <h3 id={titleId} className={page.heading}>
        {t(TITLES[section])}
      </h3>
      {section === 'mailingAddress' && (
        <div data-testid="copy-address-btn-wrapper">
          <ToggleSwitch
            sideText={t('form:w.tax.common.address.checkbox.same_as_resident_address.label')}
            toggleState={isSame}
            onToggleChange={() => change((before) => withSameAddress(before, !isSame))}
          />
        </div>
      )}
      <div className={styles.required}>{t('form:common.info.required_field')}</div>
      <FormFields
        rows={rows}
        data={fieldsOf(answers, rows)}
        options={{ [`${section}.country`]: countries }}
        onChange={enter}
      />
      {isUnitedStates(answers[section].country) && (
        <InfoText>{t('validation:validation.country_us.same_as_country_of_permament_residence')}</InfoText>
      )}
      {children}
    </section>
  );
}
