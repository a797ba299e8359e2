/*
 * Watches the selection and shows a message when its terms bar everything or allow only whole
 * shares. `findNotice` reduces the selection to the name of one notice or null, and an effect runs
 * the handler of that name. Two of the handlers also act after the message: one sends the
 * participant back to choose anew, the other closes the wizard.
 */
import { useEffect, useEffectEvent } from 'react';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { traitsOf } from '#core/offer/products.ts';
import { resources } from '#core/offer/resources.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { tellPhone } from '#core/phone/phone.ts';
import type { Selection } from '#core/selection/selection.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppDispatch } from '#core/state.ts';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';

function findNotice({ isEverythingBarred, needsWholeShares, terms }: Selection) {
  // Whole shares matter only while something can still be transacted, so the bar is checked first
  // and hides that notice.
  if (!isEverythingBarred) return needsWholeShares ? 'wholeShares' : null;
  // A kind of exercise that no grant allows ends the wizard in every release.
  return line.endsWhenBarred || terms.exerciseRestriction !== undefined ? 'wizardEnds' : 'chooseAnew';
}

/** Tells when the terms of an order leave nothing to transact, or only whole shares. */
export function useTermsNotice(): void {
  const notice = findNotice(useSelection());
  const dispatch = useAppDispatch();
  const { goTo } = useSteps('detailsTwo');
  const { lotKind, word } = traitsOf(useOrder().productIdentifier);

  const notices = {
    // The answer is not looked at: however the message ends, the loaded details are reset and the
    // participant goes back.
    async chooseAnew() {
      await dispatch(
        showMessage({
          content: t(`detailsViewStep2.${word}.notvalid`),
          submit: t('button.detailsViewStep2.errormodel.label'),
        }),
      );
      dispatch(resources.reset('DETAILS_TWO'));
      goTo(lotKind === 'shares' ? 'preferences' : 'detailsOne');
    },
    async wizardEnds() {
      const answer = await dispatch(
        showMessage({
          ...(line.titlesEveryNotice && { title: t('button.detailsViewStep2.errormodel.title') }),
          content: t('details.invalid.dropdown.msg'),
          hasCross: false,
          submit: t('button.exit'),
        }),
      );
      // Any answer but the button leaves the wizard open.
      if (answer === 'submit') tellPhone('closeModal', { url: null, reload: false });
    },
    wholeShares: () =>
      dispatch(
        showMessage({
          ...(line.titlesEveryNotice && {
            title: t('detailsViewGrid.fractionalShares.wholeSharesNotice.title'),
          }),
          content: t('detailsViewGrid.fractionalShares.wholeSharesNotice'),
          submit: t('button.detailsViewStep2.errormodel.label'),
        }),
      ),
  };
  // Reads the handlers of the latest render, so the effect need not depend on them. They are new
  // objects in every render, and as dependencies they would bring the message up again each time.
  const tell = useEffectEvent((name: keyof typeof notices) => {
    notices[name]();
  });
  // Runs when the name changes, so a selection that changes but keeps its notice does not repeat
  // the message.
  useEffect(() => {
    if (notice) tell(notice);
  }, [notice]);
}
