/*
 * Draws one field of a form from its descriptor and its state. FormField first decides whether the
 * field is shown as plain text; otherwise it looks up a control by renderer and hands it all its
 * props with the id from htmlIdOf. The controls keep no state of their own: they show what the
 * field holds and send each change up through onChange, in the form in which it is to be stored.
 * Stored errors become texts through translateFieldError on the way to the screen.
 */
import { Checkbox, CustomInput, DATE_FORMAT, DatePicker, utils } from '@zek/responsive-common-ui';
// The earlier releases embed the forms, and their kit has no such list.
import { Combobox } from '@zek/responsive-common-ui/combobox';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { readDate } from '@zek/responsive-common-ui/resources';
import type { ReactNode } from 'react';
import { t } from '../../texts/index.ts';
import { type FieldState, textOf } from '../field.ts';
import { usePreviewMode } from '../previewMode.ts';
import { isEmpty } from '../rules/rules.ts';
import { htmlIdOf, type InputDescriptor } from './FieldDescriptor.ts';
import { FieldError } from './FieldError.tsx';
import styles from './FormField.module.css';
import { FormRadioGroup } from './FormRadioGroup.tsx';
import { LabelValue } from './LabelValue.tsx';
import { translateFieldError } from './translateFieldError.ts';

export interface ListOption {
  id: string | number;
  name: string;
}

export interface FormFieldProps extends InputDescriptor {
  field: FieldState;
  onChange: (value: unknown) => void;
  /** The entries of a list. */
  options?: readonly ListOption[];
}

/** One field of a form, with its message; in a preview, its value under its label. */
export function FormField(props: FormFieldProps) {
  const isPreviewMode = usePreviewMode();
  const { renderer, field, options } = props;
  // Radio groups and check boxes go on to their controls even in a preview, because these have
  // their own way of being read: FormRadioGroup shows the chosen answer as text, and CheckControl
  // disables its box.
  const isRead = isPreviewMode && renderer !== 'radioGroup' && renderer !== 'checkBox';
  if (isRead) return <LabelValue label={t(props.label)} value={previewOf(field.value, options)} />;

  const Control = renderer ? CONTROLS[renderer] : TextControl;
  return (
    <div>
      <Control {...props} id={htmlIdOf(props)} />
    </div>
  );
}

type ControlProps = FormFieldProps & { id: string };

/**
 * The satisfies clause ties this table to the descriptor: a new renderer there without a control
 * here fails to compile.
 */
const CONTROLS = {
  date: DateControl,
  checkBox: CheckControl,
  comboBox: ListControl,
  radioGroup: AnswersControl,
} satisfies Record<NonNullable<InputDescriptor['renderer']>, (props: ControlProps) => ReactNode>;

/**
 * Bank accounts, tax ids and birth dates stay as they are typed, and out of what the web view remembers and
 * offers again.
 */
const PRIVATE = { autoComplete: 'off', autoCorrect: 'off', autoCapitalize: 'off', spellCheck: false };

function TextControl({ id, field, onChange, readOnly = false, smallMessage, ...row }: ControlProps) {
  const { type, maxLength, inputMode, label, question } = row;
  // With a question above the field, the accessible name joins both texts. Without one it stays
  // undefined, so that no aria-label overrides the visible label.
  const name = question ? `${t(question)} ${t(label)}` : undefined;
  return (
    <CustomInput
      uniqueID={id}
      label={<FieldLabel {...row} field={field} />}
      value={textOf(field.value)}
      inputType={type}
      inputProps={{ ...PRIVATE, maxLength, inputMode, readOnly, 'aria-label': name }}
      showClearBtn={!readOnly}
      clearLabel={t('clear.field', { name: t(label) })}
      smallMessage={smallMessage && t(smallMessage)}
      isValid={readOnly || field.isValid}
      errorMessage={translateFieldError(field.error)}
      onChange={onChange}
    />
  );
}

function ListControl({ id, field, onChange, options = [], ...row }: ControlProps) {
  return (
    <Combobox
      uniqueID={id}
      placeholder={<FieldLabel {...row} field={field} />}
      data={options}
      selected={textOf(field.value)}
      isEmptyOptionRendered
      isValid={field.isValid}
      errorMessage={translateFieldError(field.error)}
      onChange={onChange}
    />
  );
}

/**
 * DatePicker is told only that there is an error; the message itself comes from FieldError below
 * it, whose section is the same id.
 */
function DateControl({ id, field, onChange, maxDate, ...row }: ControlProps) {
  // A date is stored as year, month and day, with months counted from 1 although getMonth counts
  // from 0: 5 March 2024 becomes [2024, 3, 5]. A cleared date becomes the empty text, which
  // isEmpty recognizes.
  return (
    <div id={id}>
      <DatePicker
        isKeyboardPicker
        label={<FieldLabel {...row} field={field} />}
        date={utils.arrayToDate(field.value)}
        maxDate={maxDate}
        isError={!field.isValid}
        onChange={(date) => onChange(date ? [date.getFullYear(), date.getMonth() + 1, date.getDate()] : '')}
      />
      <FieldError section={id} error={field.error} />
    </div>
  );
}

/**
 * A click sends the opposite of the stored value, so a box whose value is still null becomes true.
 */
function CheckControl({ id, label, field, onChange }: ControlProps) {
  const isPreviewMode = usePreviewMode();
  return (
    <>
      <Checkbox
        markOnLabelClick
        label={t(label)}
        checked={Boolean(field.value)}
        disabled={isPreviewMode}
        onClick={() => onChange(!field.value)}
      />
      <FieldError section={id} error={field.error} />
    </>
  );
}

function AnswersControl({ id, label, field, onChange, answers = [] }: ControlProps) {
  // Null is passed on as it is, because FormRadioGroup takes it to mean that nothing was answered
  // and leaves the question out of a preview.
  return (
    <div id={id} data-section={id} className={styles.question}>
      <FormRadioGroup
        title={t(label)}
        data={answers.map((answer) => ({ id: answer.id, displayName: t(answer.label) }))}
        selectedId={field.value === null ? null : textOf(field.value)}
        handleSelect={onChange}
        placement="horizontal"
        iconVariant="medium"
        iconInvert={false}
        isValid={field.isValid}
        errorMessage={translateFieldError(field.error)}
      />
    </div>
  );
}

/** The label, with a star where something must be entered; it is red until that is done. */
function FieldLabel({ label, isRequired, field }: Pick<FormFieldProps, 'label' | 'isRequired' | 'field'>) {
  // False and 0 count as entered here; only null, undefined and the empty text keep the star red.
  const isMissing = isEmpty(field.value);
  return (
    <>
      {isRequired && <span className={isMissing ? styles.missing : undefined}>* </span>}
      {t(label)}
    </>
  );
}

/** Dates as dates, and the name of what was chosen from a list. */
function previewOf(value: unknown, options: readonly ListOption[] = []): string {
  // A date is tried first, and only what does not read as one is looked up in the list. Ids are
  // compared as texts, so a stored "12" finds the option with the id 12. A value without an option
  // is shown as it is.
  const date = utils.arrayToDate(readDate(value));
  if (date) return formatDate(date, DATE_FORMAT.DEFAULT);
  const text = textOf(value);
  return options.find(({ id }) => String(id) === text)?.name ?? text;
}
