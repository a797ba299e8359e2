import type { AppThunk } from '#core/app/store.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { answer } from '#core/order/answer.ts';
import { selectSelection } from '#core/order/selectOrder.ts';
import {
  canBeSoldBack,
  isWithinPrice,
  type JudgedLot,
  type Terms,
  wholeLot,
} from '#core/selection/lotRules.ts';
import { type TextKey, t } from '#core/texts/index.ts';

/** What stands against a tick, in the order in which it is told. */
const OBJECTIONS: readonly {
  isRaised: (lot: JudgedLot, terms: Terms) => boolean;
  title: TextKey;
  text: TextKey;
}[] = [
  {
    isRaised: (lot, terms) => !isWithinPrice(lot, terms),
    title: 'common.validation',
    text: 'detailsView.grants.restrictions.option.not.selected',
  },
  {
    isRaised: (lot, terms) => !canBeSoldBack(lot, terms),
    title: 'button.detailsViewStep2.errormodel.title',
    text: 'detailsView.sellBack.restriction.notification',
  },
];

/** The lots that the participant can tick. */
export const openLots = (lots: readonly JudgedLot[]): JudgedLot[] => lots.filter(({ isLocked }) => !isLocked);

/** Ticks lots with all that there is of them, or takes the ticks away. What cannot be ticked is told once. */
export const tickLots =
  (ids: readonly string[], isTicked: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { lots, terms } = selectSelection(getState());
    const asked = openLots(lots).filter(({ id }) => ids.includes(id));
    const refused = isTicked
      ? asked.filter((lot) => OBJECTIONS.some(({ isRaised }) => isRaised(lot, terms)))
      : [];
    const ticked = asked.filter((lot) => isTicked && !refused.includes(lot));

    const kept = lots.filter((lot) => lot.isSelected && !asked.includes(lot));
    const quantities = [
      ...kept.map(({ id, quantity }) => [id, quantity] as const),
      ...ticked.map((lot) => [lot.id, lot.isSelected ? lot.quantity : wholeLot(lot, terms)] as const),
    ];
    const isChange = asked.some((lot) => lot.isSelected !== ticked.includes(lot));
    if (isChange && !(await dispatch(answer('quantities', Object.fromEntries(quantities))))) return;

    const objection = OBJECTIONS.find(({ isRaised }) => refused.some((lot) => isRaised(lot, terms)));
    if (objection) {
      const { title, text } = objection;
      await dispatch(showMessage({ title: t(title), content: t(text), submit: t('button.ok') }));
    }
  };

/** Keeps what was typed for a ticked lot. */
export const typeQuantity =
  (id: string, text: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const picked = selectSelection(getState()).lots.filter(({ isSelected }) => isSelected);
    const quantities = Object.fromEntries(picked.map((lot) => [lot.id, lot.quantity]));
    return dispatch(answer('quantities', { ...quantities, [id]: text }));
  };
