import { Button } from '@zek/responsive-common-ui';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';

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
  <ButtonRow>
    {backBtnLabel && <Button label={backBtnLabel} onClick={handleOnBack} />}
    <Button primary label={nextBtnLabel} disabled={disabledNext} onClick={handleOnNext} />
  </ButtonRow>
);
