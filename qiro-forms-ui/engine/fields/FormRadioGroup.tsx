/*
 * Shows a question with its answers as radio buttons, or in a preview as a label with the chosen
 * answer. The selection belongs to the caller: it comes in as selectedId, and a choice goes out
 * through handleSelect.
 */
import { RadioGroup, type RadioGroupProps } from '@zek/responsive-common-ui';
import { type CSSProperties, useId } from 'react';
import { usePreviewMode } from '../previewMode.ts';
import styles from './FormRadioGroup.module.css';
import { LabelValue } from './LabelValue.tsx';

type ChoiceId = string | boolean;

/** The choices one under the other, or side by side. */
const PLACEMENTS: Record<'vertical' | 'horizontal', { group?: CSSProperties; choice: CSSProperties }> = {
  vertical: { choice: { width: '100%', margin: 0, padding: '6px 0' } },
  horizontal: {
    group: { flexFlow: 'row wrap' },
    choice: { margin: '0 18px 0 0', padding: '6px 0' },
  },
};

export interface FormRadioGroupProps<Id extends ChoiceId>
  extends Pick<RadioGroupProps<Id>, 'data' | 'isValid' | 'errorMessage' | 'iconVariant' | 'iconInvert'> {
  /** The question. */
  title?: string;
  /**
   * Wider than Id, so that a stored value that matches none of the answers can be passed too.
   */
  selectedId: ChoiceId | null;
  handleSelect?: (id: Id) => void;
  placement?: keyof typeof PLACEMENTS;
}

/** A question with a few answers; in a preview, the answer that was given. */
export function FormRadioGroup<Id extends ChoiceId>({
  title,
  data,
  selectedId,
  handleSelect = () => {},
  placement = 'vertical',
  iconInvert = true,
  ...rest
}: FormRadioGroupProps<Id>) {
  const isPreviewMode = usePreviewMode();
  // Both hooks stand before the early return, since React needs them in the same order on every
  // render.
  const titleId = useId();

  if (isPreviewMode) {
    // The comparison is strict: the text "true" does not find an answer whose id is the boolean
    // true.
    const chosen = data.find(({ id }) => id === selectedId);
    // An unanswered question is left out. An id without an answer shows a no-break space, which
    // keeps LabelValue from putting its "-" there.
    return selectedId !== null && <LabelValue label={title} value={chosen?.displayName ?? '\u00a0'} />;
  }
  return (
    <div className={styles.question}>
      {title && (
        <div id={titleId} className={styles.title} data-testid="radio-group-title">
          {title}
        </div>
      )}
      <RadioGroup
        {...rest}
        aria-labelledby={title && titleId}
        data={data}
        selectedId={selectedId}
        handleSelect={handleSelect}
        iconInvert={iconInvert}
        containerStyle={PLACEMENTS[placement].group}
        elementStyle={PLACEMENTS[placement].choice}
      />
    </div>
  );
}
