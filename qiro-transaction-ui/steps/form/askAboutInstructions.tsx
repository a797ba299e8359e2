import type { AppThunk } from '#core/app/store.ts';
import { ask } from '#core/dialogs/dialog.ts';
import { InstructionsDialog } from '#core/placing/InstructionsDialog.tsx';
import { closeHostModal } from '#core/requests/phone.ts';
import { hasInstructionsOnFile } from '#core/worksheet/worksheet.ts';

/** Asks a participant who is about to leave without giving instructions. Whoever leaves all the same is let go. */
export const askAboutInstructions =
  (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
    const { worksheet } = getState().order;
    const isOnFile = worksheet === null || hasInstructionsOnFile(worksheet);
    const content = <InstructionsDialog isOnFile={isOnFile} canFillIn />;
    const answer = await dispatch(ask({ content, hasCloseButton: true }));
    if (answer === 'leave') closeHostModal();
    return answer;
  };
