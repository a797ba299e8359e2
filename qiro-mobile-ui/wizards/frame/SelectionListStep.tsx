import { SelectedListItem } from '@zek/responsive-common-ui';
import { t } from '../texts/index.ts';
import { WizardFooterButtons } from './WizardFooterButtons.tsx';
import { WizardPage } from './WizardPage.tsx';
import { WizardStepHeader } from './WizardStepHeader.tsx';

interface SelectionListEntry {
  id: string;
  title: string;
  description?: string;
}

export interface SelectionListStepProps {
  header: string;
  data: readonly SelectionListEntry[];
  selected: string | null;
  /** A tap chooses an entry at once. */
  handleOnClick: (id: string) => void;
  /** Takes back what was chosen here. */
  handleOnBack: () => void;
  handleOnApply: () => void;
}

/** A page of its own on which one entry of a list is chosen, such as the account for a deposit. */
export const SelectionListStep = ({
  header,
  data,
  selected,
  handleOnClick,
  handleOnBack,
  handleOnApply,
}: SelectionListStepProps) => (
  <WizardPage
    header={<WizardStepHeader title={header} showSteps={false} />}
    footer={
      <WizardFooterButtons
        backBtnLabel={t('wizard.tax.common.button.label.back')}
        nextBtnLabel={t('wizard.tax.common.button.label.apply')}
        disabledNext={false}
        handleOnBack={handleOnBack}
        handleOnNext={handleOnApply}
      />
    }
  >
    <SelectedListItem data={data} selectedActivity={selected} handleOnClick={handleOnClick} />
  </WizardPage>
);
