import { useEffect } from 'react';
import { useAppDispatch } from '#core/app/store.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { useSelection } from '#core/order/selectOrder.ts';
import { tellPhone } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';

/** Tells when the terms of an order leave nothing to transact, or only whole shares. */
export function useTermsNotice(): void {
  const { isEverythingBarred, terms } = useSelection();
  const dispatch = useAppDispatch();
  const notice = isEverythingBarred ? 'barred' : terms.needsWholeShares ? 'wholeShares' : null;

  useEffect(() => {
    if (notice === 'barred')
      dispatch(
        showMessage({
          ...(line.titlesEveryNotice && { title: t('button.detailsViewStep2.errormodel.title') }),
          content: t('details.invalid.dropdown.msg'),
          hasCross: false,
          submit: t('button.exit'),
        }),
      ).then((answer) => answer === 'submit' && tellPhone('closeModal', { url: null, reload: false }));
    if (notice === 'wholeShares')
      dispatch(
        showMessage({
          ...(line.titlesEveryNotice && {
            title: t('detailsViewGrid.fractionalShares.wholeSharesNotice.title'),
          }),
          content: t('detailsViewGrid.fractionalShares.wholeSharesNotice'),
          submit: t('button.detailsViewStep2.errormodel.label'),
        }),
      );
  }, [notice, dispatch]);
}
