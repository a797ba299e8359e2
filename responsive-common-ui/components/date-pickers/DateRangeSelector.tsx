import { isSameDay } from 'date-fns';
import { type HTMLAttributes, useState } from 'react';
import { RadioGroup } from '../choices/RadioGroup.tsx';
import type { TabItem } from '../tabs/TabItem.ts';
import { DatePicker } from './DatePicker.tsx';
import styles from './DateRangeSelector.module.css';

/** The id of the preset that reaches from the earliest day to today. */
const WHOLE_RANGE = 0;
/** Stands for a range that is none of the presets. */
const OWN_RANGE = -1;

export interface DateRangePreset extends TabItem {
  from: Date;
  to: Date;
}

export interface DateRangeSelectorProps
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children' | 'onChange'> {
  radioGroupData: readonly DateRangePreset[];
  earliestDate: Date;
  latestDate: Date;
  fromDate: Date;
  toDate: Date;
  fromLabel: string;
  toLabel: string;
  onChange: (from: Date, to: Date) => void;
  /** Whether the range that it starts with was chosen before. */
  filterApplied?: boolean;
  modalContainer?: Element;
}

/** Two date fields for a range, above ranges to pick at once. */
export function DateRangeSelector({
  radioGroupData,
  earliestDate,
  latestDate,
  fromDate,
  toDate,
  fromLabel,
  toLabel,
  onChange,
  filterApplied = false,
  modalContainer,
  ...rest
}: DateRangeSelectorProps) {
  const [presetId, setPresetId] = useState<string | number>(filterApplied ? OWN_RANGE : WHOLE_RANGE);
  const isWholeRange = isSameDay(fromDate, earliestDate) && isSameDay(toDate, new Date());

  function pick(from: Date, to: Date, newPresetId: string | number = OWN_RANGE) {
    onChange(from, to);
    setPresetId(newPresetId);
  }

  const picker = { minDate: earliestDate, maxDate: latestDate, modalContainer };

  return (
    <div {...rest}>
      <div className={styles.dates}>
        <DatePicker
          {...picker}
          label={fromLabel}
          date={fromDate}
          onChange={(day) => day && pick(day, day > toDate ? day : toDate)}
        />
        <DatePicker
          {...picker}
          label={toLabel}
          date={toDate}
          onChange={(day) => day && pick(fromDate > day ? day : fromDate, day)}
        />
      </div>
      <RadioGroup
        data={radioGroupData}
        selectedId={isWholeRange ? WHOLE_RANGE : presetId}
        handleSelect={(id) => {
          const preset = radioGroupData.find((entry) => entry.id === id);
          if (preset) pick(preset.from, preset.to, id);
        }}
        containerStyle={{ flexFlow: 'wrap' }}
        // Columns that keep enlarged names apart.
        elementStyle={{ minWidth: 'max(145px, 7em + 42px)', marginBottom: 16 }}
      />
    </div>
  );
}
