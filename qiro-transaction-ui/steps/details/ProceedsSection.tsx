/*
 * Offers each proceeds option as a radio button and stores the chosen mode as the order's
 * proceedsType. The mark on the chosen button comes back from the store, so the section keeps no
 * state of its own.
 */
import { OptionGroup } from '#core/controls/OptionGroup.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import type { ProceedsOption } from '#core/offer/proceedsOptions.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { optionMark } from '#core/phone/analytics.ts';
import { useAppDispatch } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import sections from './DetailsSection.module.css';

/** Cash or shares, where a product leaves the choice. */
export function ProceedsSection({ options }: { options: readonly ProceedsOption[] }) {
  const { proceedsType } = useOrder();
  const dispatch = useAppDispatch();
  // An option that is not offered stays visible but disabled, with its description always shown.
  // An offered one is described only once chosen, so with one chosen and another barred, both
  // descriptions appear.
  return (
    <OptionGroup question={t('transaction.details.proceeds.title')} className={sections.section}>
      {options.map(({ mode, isOffered }) => (
        <OptionRadio
          key={mode}
          group="deliveryOneType"
          value={mode}
          selectedValue={proceedsType}
          name={t(`transaction.${mode}.name`)}
          isDisabled={!isOffered}
          hint={t('transaction.api.failure')}
          dataCollection={optionMark('data.collector.proceedType.value', mode)}
          onChoose={() => dispatch(answer('proceedsType', mode))}
          description={(mode === proceedsType || !isOffered) && t(`transaction.${mode}.tooltipMsg`)}
        />
      ))}
    </OptionGroup>
  );
}
