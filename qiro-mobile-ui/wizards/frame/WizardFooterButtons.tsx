import { Button } from '@zek/responsive-common-ui';
import styles from './WizardFooterButtons.module.css';

export interface WizardFooterButtonsProps {
  /** Without it there is no way back. */
  backBtnLabel?: string;
  nextBtnLabel: string;
  handleOnBack?: () => void;
  handleOnNext?: () => void;
  disabledNext?: boolean;
}

/** The buttons below a step. Next is closed unless its step opens it. */
export const WizardFooterButtons = ({
  backBtnLabel = '',
  nextBtnLabel,
  handleOnBack = () => {},
  handleOnNext = () => {},
  disabledNext = true,
}: WizardFooterButtonsProps) => (
  <div className={styles.row}>
    {backBtnLabel && <Button label={backBtnLabel} onClick={handleOnBack} />}
    <Button primary label={nextBtnLabel} disabled={disabledNext} onClick={handleOnNext} />
  </div>
);
