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
  const payableIds = useAvailableActions('OTHER_HOLDINGS_ACTIONS').data.map(({ id }) => id);
  return (
    <SummaryList
      uniqueId="otherSummary"
      data={holdings}
      drawRow={(holding, isLast) => (
        <OtherHoldingRow
          holding={holding}
          isLast={isLast}
          isPayable={payableIds.includes(String(holding.id))}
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
  isPayable: boolean;
}

function OtherHoldingRow({ holding, isLast, isPayable }: OtherHoldingRowProps) {
  const context = useFieldContext();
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
        {isPayable && (
          <IconButton className={styles.action} onClick={() => openTransactionWizard()}>
            {t('holdings.other.summary.record.action.request.disbursement')}
          </IconButton>
        )}
      </RecordColumns>
    </RecordRow>
  );
}
