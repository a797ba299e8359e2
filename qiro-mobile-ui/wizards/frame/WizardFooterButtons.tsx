import { Button } from '@zek/responsive-common-ui';
import { Binding } from '@zek/responsive-common-ui/binding';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';

export interface WizardFooterButtonsProps {
  /** Without it there is no way back. */
  backBtnLabel?: string;
  nextBtnLabel: string;
  handleOnBack?: () => void;
  handleOnNext?: () => void;
  disabledNext?: boolean;
  /** Next hands something in. */
  isBinding?: boolean;
}

/** The buttons below a step. Next is closed unless its step opens it. */
export function WizardFooterButtons({
  backBtnLabel = '',
  nextBtnLabel,
  handleOnBack = () => {},
  handleOnNext = () => {},
  disabledNext = true,
  isBinding = false,
}: WizardFooterButtonsProps) {
  const next = <Button primary label={nextBtnLabel} disabled={disabledNext} onClick={handleOnNext} />;
  return (
    <ButtonRow>
      {backBtnLabel && <Button label={backBtnLabel} onClick={handleOnBack} />}
      {isBinding ? <Binding>{next}</Binding> : next}
    </ButtonRow>
  );
}
