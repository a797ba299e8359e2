import { Checkbox, CustomInput, DATE_FORMAT, DatePicker, utils } from '@zek/responsive-common-ui';
// The earlier releases embed the forms, and their kit has no such list.
import { Combobox } from '@zek/responsive-common-ui/combobox';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import type { ReactNode } from 'react';
import { type FieldState, textOf } from '../store/field.ts';
import { t } from '../texts/index.ts';
import { useWireForm } from '../WireFormContext.ts';
import { htmlIdOf, type InputDescriptor } from './FieldDescriptor.ts';
import { FieldError } from './FieldError.tsx';
import styles from './FormField.module.css';
import { FormRadioGroup } from './FormRadioGroup.tsx';
import { LabelValue } from './LabelValue.tsx';
import { useErrorText } from './useErrorText.ts';

export interface ListOption {
  id: string | number;
  name: string;
}

export interface FormFieldProps extends InputDescriptor {
  field: FieldState;
  onChange: (value: unknown) => void;
  options?: readonly ListOption[];
}

/**
 * Bank accounts, tax ids and birth dates stay as they are typed, and out of what the web view remembers and
 * offers again.
 */
const PRIVATE = { autoComplete: 'off', autoCorrect: 'off', autoCapitalize: 'off', spellCheck: false };

/** One field of a form, with its message. */
export function FormField({ field, onChange, options = [], ...row }: FormFieldProps) {
  const { isPreviewMode } = useWireForm();
  const errorText = useErrorText();
  const id = htmlIdOf(row);
  const { value, isValid } = field;
  const label = t(row.label);

  if (row.renderer === 'checkBox') {
    return (
      <div>
        <Checkbox
          markOnLabelClick
          label={label}
          checked={Boolean(value)}
          disabled={row.disabled || isPreviewMode}
          onClick={() => onChange(!value)}
        />
        <FieldError section={id} field={field} />
      </div>
    );
  }

  if (row.renderer === 'radioGroup') {
    const answers = row.answers ?? [];
    return (
      <div id={id} data-section={id} className={styles.question}>
        <FormRadioGroup
          title={label}
          data={answers.map((answer) => ({ id: answer.id, displayName: t(answer.label) }))}
          selectedId={value === null ? null : textOf(value)}
          handleSelect={onChange}
          placement="horizontal"
          iconVariant="medium"
          iconInvert={false}
          isValid={isValid}
          errorMessage={errorText(field.error)}
        />
      </div>
    );
  }
  if (isPreviewMode) return <LabelValue label={label} value={previewOf(value, options)} />;

  const starred = row.isRequired ? <RequiredLabel label={label} isMissing={textOf(value) === ''} /> : label;
  switch (row.renderer) {
    case 'date':
      return (
        <div id={id}>
          <DatePicker
            isKeyboardPicker
            label={starred}
            date={utils.arrayToDate(value)}
            maxDate={row.maxDate}
            disabled={row.disabled}
            isError={!isValid}
            onChange={(date) =>
              onChange(date ? [date.getFullYear(), date.getMonth() + 1, date.getDate()] : '')
            }
          />
          <FieldError section={id} field={field} />
        </div>
      );
    case 'comboBox':
      return (
        <div>
          <Combobox
            uniqueID={id}
            placeholder={starred}
            data={options}
            selected={textOf(value)}
            isEmptyOptionRendered
            isValid={isValid}
            errorMessage={errorText(field.error)}
            onChange={onChange}
          />
        </div>
      );
    default:
      return (
        <div>
          <CustomInput
            uniqueID={id}
            label={starred}
            value={textOf(value)}
            inputType={row.type}
            inputProps={{
              ...PRIVATE,
              maxLength: row.maxLength,
              inputMode: row.inputMode,
              disabled: row.disabled,
              readOnly: row.readOnly,
            }}
            className={row.disabled ? styles.locked : undefined}
            showClearBtn={!row.readOnly}
            smallMessage={row.smallMessage && t(row.smallMessage)}
            isValid={row.disabled || row.readOnly || isValid}
            errorMessage={errorText(field.error)}
            onChange={onChange}
          />
        </div>
      );
  }
}

function RequiredLabel({ label, isMissing }: { label: string; isMissing: boolean }): ReactNode {
  return (
    <>
      <span className={isMissing ? styles.missing : undefined}>* </span>
      {label}
    </>
  );
}

/** Dates as dates, and the name of what was chosen from a list. */
function previewOf(value: unknown, options: readonly ListOption[]): string {
  const date = utils.arrayToDate(value);
  if (date) return formatDate(date, DATE_FORMAT.DEFAULT);
  const text = textOf(value);
  return options.find(({ id }) => String(id) === text)?.name ?? text;
}
