/*
 * Shows the filter of one activity list in a sliding panel. The listing picks the criteria, which
 * go to the filter screen with the records.
 */
import { Stack } from '@zek/responsive-common-ui';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { Guarded } from '#core/errors/Guarded.tsx';
import { FilterScreen } from '#core/filters/FilterScreen.tsx';
import { t } from '#core/texts/index.ts';
import { DetailsHeader } from './DetailsHeader.tsx';

interface FilterPanelProps {
  listing: keyof typeof activityFilters;
  /**
   * The list screen passes all loaded records here, not those already narrowed.
   */
  records: readonly object[];
  /**
   * Called on closing, on dismissal and by the filter screen, so it must bear being called
   * repeatedly.
   */
  onClose: () => void;
}

/** Slides over an activity list, to narrow it. */
export function FilterPanel({ listing, records, onClose }: FilterPanelProps) {
  const title = t('common.activity.header.back.button.label.filter');
  // The stack is always shown; the caller opens and closes it by mounting and unmounting.
  return (
    <Stack
      uniqueId="filter"
      role="region"
      aria-label={title}
      showStack
      header={<DetailsHeader label={title} />}
      handleOnClose={onClose}
      handleOnDismiss={onClose}
    >
      <Guarded>
        <FilterScreen
          listing={listing}
          criteria={activityFilters[listing]}
          records={records}
          handleFilterClose={onClose}
        />
      </Guarded>
    </Stack>
  );
}
