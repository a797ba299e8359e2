import { useNavigate } from 'react-router';
import { useAppSelector } from '#core/state.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { SummaryList } from './SummaryList.tsx';
import { SummaryRow } from './SummaryRow.tsx';
import { selectShareSummaries } from './selectSummaries.ts';
import { shareSummaryFields } from './summaryFields.ts';

/** The shares by where they come from. */
export default function SharesSummaryTab() {
  const navigate = useNavigate();
  const data = useAppSelector(selectShareSummaries);
  return (
    <SummaryList
      uniqueId="sharesSummary"
      data={data}
      drawRow={(summary, isLast) => (
        <SummaryRow
          tab="shares"
          fields={shareSummaryFields}
          summary={summary}
          isLast={isLast}
          onSelect={() => navigate(HOLDINGS_ROUTE.PRODUCT(HOLDINGS_ROUTE.SHARES, summary.id))}
        />
      )}
    />
  );
}
