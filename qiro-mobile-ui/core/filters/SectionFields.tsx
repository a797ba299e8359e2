/*
 * Draws the controls for one section of a listing's filter and turns what is picked into a change
 * of that filter. SectionFields chooses by the section's type, and the chosen component reads its
 * members from the filter by the names the section carries. Nothing is kept here: a change goes up
 * through onChange with just the members it sets, and FilterScreen merges it into its draft.
 */
import { Checkbox, DateRangeSelector, RadioGroup } from '@zek/responsive-common-ui';
import { isSameDay } from 'date-fns';
import { t } from '#core/texts/index.ts';
import { datePresets } from './datePresets.ts';
import type { CheckboxesSection, ListingFilter, RadioSection } from './filterSections.ts';
import { dateIn, type ShownSection } from './shownSections.ts';

interface SectionFieldsProps<Section = ShownSection> {
  section: Section;
  filter: ListingFilter;
  /** Whether the section differs from what it is without a filter. */
  isChanged: boolean;
  /** Receives the changed members of the filter. */
  onChange: (change: ListingFilter) => void;
}

/** The controls for one criterion of a listing. */
export function SectionFields({ section, ...rest }: SectionFieldsProps) {
  // STATUS has no case because ShownSection leaves it out.
  switch (section.type) {
    case 'DATE_RANGE':
      return <DateRangeFields section={section} {...rest} />;
    case 'CHECKBOXES':
      return <CheckboxFields section={section} {...rest} />;
    case 'RADIO':
      return <IncludeZeroField section={section} {...rest} />;
  }
}

/** Whoever picks the first or the last day sets no bound there: records that come later show, too. */
function DateRangeFields({
  section: { limiters, earliest, latest },
  filter,
  isChanged,
  onChange,
}: SectionFieldsProps<Extract<ShownSection, { type: 'DATE_RANGE' }>>) {
  // An open bound is null in the filter but shows as the outermost day, and picking that day gives
  // null again. With an earliest day of 9 March 2021, picking 9 March stores null and picking 10
  // March stores that date.
  return (
    <DateRangeSelector
      radioGroupData={datePresets(earliest)}
      earliestDate={earliest}
      latestDate={latest}
      fromDate={dateIn(filter, limiters.from) ?? earliest}
      toDate={dateIn(filter, limiters.to) ?? latest}
      fromLabel={t('common.filter.date.from')}
      toLabel={t('common.filter.date.to')}
      filterApplied={isChanged}
      onChange={(from, to) =>
        onChange({
          [limiters.from]: isSameDay(from, earliest) ? null : from,
          [limiters.to]: isSameDay(to, latest) ? null : to,
        })
      }
    />
  );
}

function CheckboxFields({ section, filter, onChange }: SectionFieldsProps<CheckboxesSection>) {
  // A member that is missing shows as off, and the first click sets it to true.
  return section.limiters.map(({ label, value }) => (
    <Checkbox
      key={value}
      label={t(label)}
      checked={filter[value] === true}
      onClick={() => onChange({ [value]: !filter[value] })}
      markOnLabelClick
    />
  ));
}

function IncludeZeroField({ section, filter, onChange }: SectionFieldsProps<RadioSection>) {
  const { limiters, value: member } = section;
  return (
    <RadioGroup
      data={limiters.map(({ id, label }) => ({ id, displayName: t(label) }))}
      selectedId={limiters.find(({ value }) => value === filter[member])?.id}
      handleSelect={(chosenId) => {
        // The group reports an id while the filter holds a boolean: id 1 stands for false. The
        // test below is on the found entry, not its value, so false gets through.
        const chosen = limiters.find(({ id }) => id === chosenId);
        if (chosen) onChange({ [member]: chosen.value });
      }}
    />
  );
}
