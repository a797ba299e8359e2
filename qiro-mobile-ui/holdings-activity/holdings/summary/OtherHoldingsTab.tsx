/*
 * Lists the participant's other holdings, each with its source, its amount and, where a payout is
 * on offer, a button that opens the transaction wizard. The holdings and the actions available for
 * them are fetched separately, so rows can appear before it is known which of them get the button.
 */
import { IconButton } from '@zek/responsive-common-ui';
import { FieldLines } from '@zek/responsive-common-ui/records';
import type { OtherHolding } from '#core/holdings/holdingsResources.ts';
import { RecordColumns, RecordRow } from '#core/lists/RecordRow.tsx';
import { amount } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { openTransactionWizard } from '#core/requests/phone.ts';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { useAvailableActions } from '../actions/useAvailableActions.ts';
import styles from './OtherHoldingsTab.module.css';
import { SummaryList } from './SummaryList.tsx';

/** What the participant holds beside awards and shares. */
export default function OtherHoldingsTab() {
  const holdings = useData('OTHER_HOLDINGS_SUMMARY');
  const { data: payable, isLoading } = useAvailableActions('OTHER_HOLDINGS_ACTIONS');
  // A match among the actions wins even during loading. Without one the state is 'unknown' while
  // loading and false afterwards, which removes the button. Ids are compared as strings, so a
  // holding with the id 7 matches an action with the id '7'.
  return (
    <SummaryList
      uniqueId="otherSummary"
      data={holdings}
      drawRow={(holding, isLast) => (
        <OtherHoldingRow
          holding={holding}
          isLast={isLast}
          payout={payable.some(({ id }) => id === String(holding.id)) ? 'offered' : isLoading && 'unknown'}
        />
      )}
      backToTop
    />
  );
}

const fields: readonly Field<OtherHolding>[] = [
  {
    id: 'amount',
    label: 'holdings.other.summary.record.label.amount',
    ...amount,
  },
];

interface OtherHoldingRowProps {
  holding: OtherHolding;
  isLast: boolean;
  /** While nobody knows whether it can be paid out, the button's place is kept: it would move the rows below. */
  payout: 'offered' | 'unknown' | false;
}

function OtherHoldingRow({ holding, isLast, payout }: OtherHoldingRowProps) {
  const context = useFieldContext();
  // The source is translated word by word, so each word needs a code text of its own. The button
  // is rendered for both 'offered' and 'unknown', and `data-payout` tells the two apart.
  return (
    <RecordRow isLastElement={isLast} className={styles.row}>
      <RecordColumns data-testid="othersummary-renderer-container">
        <div className={styles.source}>
          {holding.source
            .split(' ')
            .map((word) => t.code(word))
            .join(' ')}
        </div>
        <FieldLines fields={fields} record={holding} context={context} />
        {payout && (
          <IconButton className={styles.action} data-payout={payout} onClick={() => openTransactionWizard()}>
            {t('holdings.other.summary.record.action.request.disbursement')}
          </IconButton>
        )}
      </RecordColumns>
    </RecordRow>
  );
}
