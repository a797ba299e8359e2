import { useNavigate } from 'react-router';
import { useAppSelector } from '../../../core/store/mobileStore.ts';
import { selectAwardsSummary } from '../../../core/summaries/awardsSummary.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { SummaryList } from './SummaryList.tsx';
import { SummaryRow } from './SummaryRow.tsx';
import { awardSummaryFields } from './summaryFields.ts';

/** The awards by type. */
export default function AwardsSummaryTab() {
  const navigate = useNavigate();
  const { data } = useAppSelector(({ holdings }) => selectAwardsSummary(holdings.awards).summary);
  return (
    <SummaryList
      uniqueId="awardsSummary"
      data={data}
      rowDecorator={
        <SummaryRow
          tab="awards"
          fields={awardSummaryFields}
          summaries={data}
          onSelect={({ id }) => navigate(HOLDINGS_ROUTE.PRODUCT(HOLDINGS_ROUTE.AWARDS, id))}
        />
      }
      backToTop
    />
  );
}
