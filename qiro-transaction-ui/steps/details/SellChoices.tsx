import { useAppDispatch } from '#core/app/store.ts';
import { answer } from '#core/order/answer.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import type { LotsReply } from '#core/selection/lotsReply.ts';
import { offeredModes, offeredOrderTypes, speaksOfExercising } from '#core/selection/sellChoices.ts';
import { t } from '#core/texts/index.ts';
import { SelectionDropdown } from './SelectionDropdown.tsx';

/** How lots are picked, and when they are sold. */
export function SellChoices({ reply }: { reply: LotsReply }) {
  const order = useOrder();
  const dispatch = useAppDispatch();
  const wording = speaksOfExercising(order) ? 'exercise' : 'shares';
  const mode = order.grantsSelectionMode ?? '';

  return (
    <>
      <SelectionDropdown
        id="toggle-1"
        label={t(`detailView2.dropdownlabel1.${wording}`)}
        value={mode}
        options={offeredModes(reply).map((code) => ({
          code,
          label: t.code(`${code}.${wording}`, t.code(code)),
        }))}
        onChoose={(code) => dispatch(answer('grantsSelectionMode', code))}
      />
      {mode && reply.hasOrderTypes && (
        <SelectionDropdown
          id="toggle-2"
          label={t('detailView2.dropdownlabel2')}
          value={order.whenToSell ?? ''}
          options={offeredOrderTypes(reply, mode, order).map(({ code, days }) => ({
            code,
            label: t.code(`orderTypesCode.${code}`, code, { 0: days }),
          }))}
          onChoose={(code) => dispatch(answer('whenToSell', code))}
        />
      )}
    </>
  );
}
