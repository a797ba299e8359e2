import { t } from '../../texts/index.ts';
import { type FieldTree, fieldAt } from '../field.ts';
import { usePreviewMode } from '../previewMode.ts';
import type { FieldDescriptor } from './FieldDescriptor.ts';
import { FormField, type ListOption } from './FormField.tsx';
import styles from './FormFields.module.css';
import { InfoText } from './InfoText.tsx';

export interface FormFieldsProps {
  rows: readonly FieldDescriptor[];
  data: FieldTree;
  /** Receives the path of a field and what was entered. */
  onChange: (path: string, value: unknown) => void;
  /** The choices of the lists among the fields, by their paths. */
  options?: Readonly<Record<string, readonly ListOption[]>>;
}

/** Draws a table of fields. In a preview, each is a value under its label. */
export function FormFields({ rows, data, onChange, options = {} }: FormFieldsProps) {
  const isPreviewMode = usePreviewMode();
  return (
    <div className={styles.fields}>
      {rows.map((row, index) =>
        row.renderer === 'info' ? (
          !isPreviewMode && (
            <InfoText key={`${row.text}-${index}`} className={styles.info}>
              {t(row.text)}
            </InfoText>
          )
        ) : (
          <FormField
            key={row.path}
            {...row}
            field={fieldAt(data, row.path)}
            options={options[row.path]}
            onChange={(value) => onChange(row.path, value)}
          />
        ),
      )}
    </div>
  );
}
