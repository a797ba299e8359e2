import { useAppDispatch } from '#core/app/store.ts';
import { HelpTip } from '#core/controls/HelpTip.tsx';
import { answer } from '#core/order/answer.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import type { LotsReply } from '#core/selection/lotsReply.ts';
import { isModeOffered, offeredOrderTypes, speaksOfExercising } from '#core/selection/sellChoices.ts';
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
        help={<HelpTip text={t('detailsViewStep2.infoMessage.pick.grant')} link="pickGrant" />}
        options={reply.selectionModes.map(({ code }) =>
          isModeOffered(code) ? { code, label: t.code(`${code}.${wording}`, t.code(code)) } : null,
        )}
        onChoose={(code) => dispatch(answer('grantsSelectionMode', code))}
      />
      {mode && reply.hasOrderTypes && (
        <SelectionDropdown
          id="toggle-2"
          label={t('detailView2.dropdownlabel2')}
          value={order.whenToSell ?? ''}
          help={<HelpTip text={t('detailsViewStep2.infoMessage.sell.now')} link="sellNow" />}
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
