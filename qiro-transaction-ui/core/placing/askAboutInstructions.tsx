import { ask, type DialogAnswer } from '#core/dialogs/dialog.ts';
import { closeHostModal } from '#core/phone/phone.ts';
import type { AppThunk } from '#core/state.ts';
import { hasInstructionsOnFile } from '#core/worksheet/worksheet.ts';
import { InstructionsDialog, type InstructionsDialogProps } from './InstructionsDialog.tsx';

/**
 * Asks what is to become of the instructions for the delivery, and closes the wizard for whoever leaves without
 * giving them.
 */
export const askAboutInstructions =
  ({ canFillIn }: Pick<InstructionsDialogProps, 'canFillIn'>): AppThunk<Promise<DialogAnswer>> =>
  async (dispatch, getState) => {
    const isOnFile = hasInstructionsOnFile(getState().order.worksheet);
    const content = <InstructionsDialog isOnFile={isOnFile} canFillIn={canFillIn} />;
    const answer = await dispatch(ask({ content, hasCloseButton: true }));
    if (answer === 'leave') closeHostModal();
    return answer;
  };
