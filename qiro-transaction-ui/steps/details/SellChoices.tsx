/*
 * Asks how lots are picked, then when they are sold, then at what limit, each question appearing
 * once the answers before it call for it. Both lists send their choice through chooseSale to the
 * store, and the component redraws from the order it reads back. The reply supplies the modes and
 * order types, which are narrowed by the rules for sales.
 */
import { HelpTip } from '#core/controls/HelpTip.tsx';
import { TextField } from '#core/controls/TextField.tsx';
import type { LotsReply } from '#core/offer/lotsReply.ts';
import { selectOpenOrder, useOrder } from '#core/order/selectOrder.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import {
  isLimitOrder,
  isModeOffered,
  offeredOrderTypes,
  SELECTION_MODE,
  speaksOfExercising,
} from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { LimitPrice } from './LimitPrice.tsx';
import styles from './SelectionDropdown.module.css';
import { SelectionDropdown } from './SelectionDropdown.tsx';
import { chooseSale } from './sellNotices.ts';

/** How lots are picked, and when they are sold. */
export function SellChoices({ reply }: { reply: LotsReply }) {
  const order = useOrder();
  const dispatch = useAppDispatch();
  // The wording ends the text keys of both the question and its modes. A mode without a text for
  // that wording falls back to the text of its bare code.
  const wording = speaksOfExercising(order) ? 'exercise' : 'shares';
  const mode = order.grantsSelectionMode ?? '';
  const { isEverythingBarred, kind } = useSelection();
  // Spread last into both lists, so these values override earlier props of the same name. An open
  // order locks both choices, and a selection in which everything is barred marks both as faulty.
  const shared = {
    isDisabled: useAppSelector(selectOpenOrder) !== undefined,
    hasError: isEverythingBarred,
  };

  // A mode that is not offered becomes null instead of being dropped, which keeps the places of
  // the others. When everything is barred, the order types are an empty list, and
  // SelectionDropdown disables itself for that. The target amount is only displayed here, hence
  // its disabled field and empty handler. For an order type with a duration, days fills
  // placeholder 0 of its label.
  return (
    <>
      <SelectionDropdown
        id="toggle-1"
        label={t(`detailView2.dropdownlabel1.${wording}`)}
        value={mode}
        help={<HelpTip text={t('detailsViewStep2.infoMessage.pick.grant')} link="pickGrant" />}
        options={reply.selectionModes.map(({ code }) =>
          isModeOffered(code) ? { code, label: t.code(`${code}.${wording}`, t.code(code)) } : null,
        )}
        onChoose={(code) => dispatch(chooseSale('grantsSelectionMode', code))}
        {...shared}
      />
      {mode === SELECTION_MODE.TARGET_AMOUNT && (
        <div className={styles.field}>
          <label htmlFor="sellamount">{t('WHATTOSELL.sell.title')}</label>
          <TextField
            id="sellamount"
            takes="Number"
            disabled
            value={formatShares(order.whatToSell, false)}
            placeholder={t(`detailView2.whattosell.${kind === 'grants' ? 'cash' : 'share'}.placeHolder`)}
            onChange={() => {}}
          />
        </div>
      )}
      {mode && reply.hasOrderTypes && (
        <SelectionDropdown
          id="toggle-2"
          label={t('detailView2.dropdownlabel2')}
          value={order.whenToSell ?? ''}
          help={<HelpTip text={t('detailsViewStep2.infoMessage.sell.now')} link="sellNow" />}
          options={
            isEverythingBarred
              ? []
              : offeredOrderTypes(reply, mode, order).map(({ code, days }) => ({
                  code,
                  label: t.code(`orderTypesCode.${code}`, code, { 0: days }),
                }))
          }
          onChoose={(code) => dispatch(chooseSale('whenToSell', code))}
          {...shared}
        />
      )}
      {mode && isLimitOrder(order.whenToSell) && <LimitPrice />}
    </>
  );
}
