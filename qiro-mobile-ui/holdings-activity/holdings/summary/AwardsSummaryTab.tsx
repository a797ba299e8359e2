import { useNavigate } from 'react-router';
import { useAppSelector } from '#core/state.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { SummaryList } from './SummaryList.tsx';
import { SummaryRow } from './SummaryRow.tsx';
import { selectAwardSummaries } from './selectSummaries.ts';
import { awardSummaryFields } from './summaryFields.ts';

/** The awards by type. */
export function AwardsSummaryTab() {
  const navigate = useNavigate();
  const data = useAppSelector(selectAwardSummaries);
  return (
    <SummaryList
      uniqueId="awardsSummary"
      data={data}
      drawRow={(summary, isLast) => (
        <SummaryRow
          tab="awards"
          fields={awardSummaryFields}
          summary={summary}
          isLast={isLast}
          onSelect={() => navigate(HOLDINGS_ROUTE.PRODUCT(HOLDINGS_ROUTE.AWARDS, summary.id))}
        />
      )}
      backToTop
    />
  );
}
