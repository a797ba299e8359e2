import { useEffect, useRef } from 'react';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { traitsOf } from '#core/offer/products.ts';
import { resources } from '#core/offer/resources.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { tellPhone } from '#core/phone/phone.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppDispatch } from '#core/state.ts';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';

/** Tells when the terms of an order leave nothing to transact, or only whole shares. */
export function useTermsNotice(): void {
  const { isEverythingBarred, needsWholeShares, terms } = useSelection();
  const dispatch = useAppDispatch();
  const steps = useRef(useSteps('detailsTwo'));
  const { lotKind, word } = traitsOf(useOrder().productIdentifier);
  // A kind of exercise that no grant allows ends the wizard in every release.
  const canChooseAnew = !line.endsWhenBarred && terms.exerciseRestriction === undefined;
  const notice = isEverythingBarred
    ? canChooseAnew
      ? 'notValid'
      : 'barred'
    : needsWholeShares
      ? 'wholeShares'
      : null;

  useEffect(() => {
    if (notice === 'notValid')
      dispatch(
        showMessage({
          content: t(`detailsViewStep2.${word}.notvalid`),
          submit: t('button.detailsViewStep2.errormodel.label'),
        }),
      ).then(() => {
        dispatch(resources.reset('DETAILS_TWO'));
        steps.current.goTo(lotKind === 'shares' ? 'preferences' : 'detailsOne');
      });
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
  }, [notice, dispatch, lotKind, word]);
}
