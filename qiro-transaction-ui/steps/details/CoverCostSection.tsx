/*
 * Lists the ways to cover the costs and, inside the chosen one, its finer options. Choices go to
 * the order in the store and come back through useOrder. A main option is dispatched through
 * chooseCoverCost, which may add a reminder; a finer one is answered directly.
 */
import { OptionGroup } from '#core/controls/OptionGroup.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { coverCostName } from '#core/order/coverCostName.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { optionMark } from '#core/phone/analytics.ts';
import { type AppThunk, useAppDispatch } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import sections from './DetailsSection.module.css';

/** How the costs of an exercise are covered. */
export function CoverCostSection() {
  const { coverCosts, coverCost, coverCostSubOption, proceedsType } = useOrder();
  const dispatch = useAppDispatch();
  const nameOf = (code: string) => coverCostName(code, proceedsType);
  // For shares and the code "3460" the key is "transaction.covercost.shares.3460.tooltipMsg". Main
  // options pass their code in lower case and finer ones as it is, so the keys of the texts have
  // to match that.
  const helpOf = (code: string) => t.code(`transaction.covercost.${proceedsType}.${code}.tooltipMsg`, '');
  // Help appears under the chosen option and under each that is not offered; the others get
  // `false`, which draws nothing.
  return (
    <OptionGroup question={t('transaction.details.proceeds.covercosts')} className={sections.section}>
      {coverCosts.map(({ code, isOffered, subOptions }) => (
        <OptionRadio
          key={code}
          group="covercost"
          value={code}
          selectedValue={coverCost}
          name={nameOf(code)}
          isDisabled={!isOffered}
          dataCollection={optionMark('data.collector.proceedType.value', nameOf(code))}
          onChoose={() => dispatch(chooseCoverCost(code))}
          description={(code === coverCost || !isOffered) && helpOf(code.toLowerCase())}
        >
          {code === coverCost && subOptions.length > 0 && (
            <div role="radiogroup" aria-label={nameOf(code)}>
              {subOptions.map((option) => (
                <OptionRadio
                  key={option}
                  group="subCovercost"
                  value={option}
                  selectedValue={coverCostSubOption}
                  name={nameOf(option)}
                  onChoose={() => dispatch(answer('coverCostSubOption', option))}
                  description={option === coverCostSubOption && helpOf(option)}
                />
              ))}
            </div>
          )}
        </OptionRadio>
      ))}
    </OptionGroup>
  );
}

/** Who swaps shares has to pay within a day, and is told so. */
const chooseCoverCost =
  (code: string): AppThunk =>
  async (dispatch) => {
    // The answer has to stand first in this condition: with the sides exchanged, any code but the
    // swap would return before it was dispatched. Waiting for it also keeps the reminder back
    // where `answer` ends with a falsy result.
    if (!(await dispatch(answer('coverCost', code))) || code !== COVER_COST.STOCK_SWAP) return;
    await dispatch(
      showMessage({
        title: t('common.reminder'),
        content: t('transaction.covercost.swap.popup'),
        submit: t('button.detailsViewStep2.errormodel.label'),
      }),
    );
  };
