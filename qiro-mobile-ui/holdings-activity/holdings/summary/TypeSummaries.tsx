/*
 * Turns the summaries of one tab into a list whose rows navigate to the listing of their type.
 * `tab` does double duty: it forms the list's id, such as 'awardsSummary', and the last part of
 * the route.
 */
import { useNavigate } from 'react-router';
import type { HoldingSummary } from '#core/holdings/holdingSummary.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { SummaryList } from './SummaryList.tsx';
import { SummaryRow, type SummaryRowProps } from './SummaryRow.tsx';

interface TypeSummariesProps extends Pick<SummaryRowProps, 'tab' | 'fields'> {
  summaries: readonly HoldingSummary[];
  backToTop?: boolean;
}

/** What the participant holds, by type; a row leads to the listing of its type. */
export function TypeSummaries({ tab, fields, summaries, backToTop = false }: TypeSummariesProps) {
  const navigate = useNavigate();
  // The base for every row; selecting one adds the summary's `id`, which therefore has to be what
  // the listing route expects.
  const route = `${HOLDINGS_ROUTE.HOLDINGS}/${tab}`;
  return (
    <SummaryList
      uniqueId={`${tab}Summary`}
      data={summaries}
      drawRow={(summary, isLast) => (
        <SummaryRow
          tab={tab}
          fields={fields}
          summary={summary}
          isLast={isLast}
          onSelect={() => navigate(HOLDINGS_ROUTE.PRODUCT(route, summary.id))}
        />
      )}
      backToTop={backToTop}
    />
  );
}
