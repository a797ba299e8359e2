/*
 * Draws a spacer, a box and a paragraph below it. It holds no state: the caller passes checked and
 * has to change it when handleOnClick is called.
 */
import { Checkbox } from '@zek/responsive-common-ui';
import styles from './CheckboxWithDescription.module.css';
import { WizardSpacer } from './WizardSpacer.tsx';

export interface CheckboxWithDescriptionProps {
  checked?: boolean;
  handleOnClick: () => void;
  label?: string;
  description?: string;
  /**
   * Marks the description too: false becomes undefined there, so React leaves data-disabled out
   * altogether.
   */
  disabled?: boolean;
}

/** A box to tick at the end of a step, with what ticking it means. */
export const CheckboxWithDescription = ({
  checked = false,
  handleOnClick,
  label = '',
  description = '',
  disabled = false,
}: CheckboxWithDescriptionProps) => (
  <>
    <WizardSpacer style={{ margin: '24px 0' }} />
    <Checkbox checked={checked} label={label} markOnLabelClick disabled={disabled} onClick={handleOnClick} />
    <p className={styles.description} data-disabled={disabled || undefined}>
      {description}
    </p>
  </>
);
