import { Button } from '@zek/responsive-common-ui';
import { Binding } from '@zek/responsive-common-ui/binding';
import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import styles from './StepButton.module.css';

export interface StepButtonProps {
  label: string;
  /** The button hands the form in. */
  isSubmit: boolean;
  disabled: boolean;
  /** Steps aside for the list of steps and for dialogs. */
  hidden: boolean;
  onClick: () => void;
  /** Called by a tap on the disabled button, to say what is missing. */
  onDisabledClick: () => void;
}

/** The button that leads from step to step, at the bottom of the view. */
export function StepButton({ label, isSubmit, disabled, hidden, onClick, onDisabledClick }: StepButtonProps) {
  const button = (
    <Button
      primary
      label={label}
      disabled={disabled}
      className={isSubmit ? styles.submit : undefined}
      onClick={onClick}
    />
  );
  return (
    <div
      className={styles.bar}
      data-testid="w-tax-form-nav-btn-wrapper"
      data-hidden={hidden || undefined}
      onClickCapture={stopSecondTap}
    >
      {isSubmit ? <Binding isShown={!hidden}>{button}</Binding> : button}
      {disabled && (
        <button
          type="button"
          className={styles.layer}
          tabIndex={-1}
          aria-hidden
          data-testid="trigger-validation-button"
          onClick={onDisabledClick}
        />
      )}
    </div>
  );
}
