import { BoldText } from '#core/dialogs/BoldText.tsx';
import type { MessageProps } from '#core/dialogs/Message.tsx';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { selectSelection } from '#core/selection/selectSelection.ts';
import { hasPartOfShare, splitShares } from '#core/selection/shareCount.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';

/** Tells that a part of a share is sold apart from the whole ones. */
export function partsOfSharesMessage(total: number): MessageProps {
  const { whole, part } = splitShares(total);
  const text = t('detailsViewGrid.fractionalShares.completeModalMessage', {
    fullPart: whole,
    fractionalPart: part,
  });
  return {
    ...(line.titlesEveryNotice && { title: t('detailsViewGrid.fractionalShares.completeModal.title') }),
    content: <BoldText text={text} />,
    submit: t('button.ok'),
  };
}

/** Says whether the participant goes on where a part of a share is sold. */
export const confirmPartsOfShares = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const selection = selectSelection(getState());
  if (!hasPartOfShare(selection)) return true;
  return (await dispatch(showMessage(partsOfSharesMessage(selection.total)))) === 'submit';
};
