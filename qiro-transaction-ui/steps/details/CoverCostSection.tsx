import { useAppDispatch } from '#core/app/store.ts';
import { Heading } from '#core/controls/Heading.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { answer } from '#core/order/answer.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';

/** How the costs of an exercise are covered. */
export function CoverCostSection() {
  const { coverCosts, coverCost, coverCostSubOption, proceedsType } = useOrder();
  const dispatch = useAppDispatch();
  const nameOf = (code: string) => t.code(`transaction.covercost.${proceedsType}.${code.toLowerCase()}.name`);
  return (
    <section>
      <Heading priority={5}>{t('transaction.details.proceeds.covercosts')}</Heading>
      {coverCosts.map(({ code, isOffered, subOptions }) => (
        <OptionRadio
          key={code}
          group="covercost"
          value={code}
          selectedValue={coverCost}
          name={nameOf(code)}
          isDisabled={!isOffered}
          onChoose={() => dispatch(answer('coverCost', code))}
        >
          {code === coverCost &&
            subOptions.map((option) => (
              <OptionRadio
                key={option}
                group="covercostSubOption"
                value={option}
                selectedValue={coverCostSubOption}
                name={nameOf(option)}
                onChoose={() => dispatch(answer('coverCostSubOption', option))}
              />
            ))}
        </OptionRadio>
      ))}
    </section>
  );
}
