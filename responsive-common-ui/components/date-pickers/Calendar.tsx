import { CalendarDate } from '@internationalized/date';
import { max, min } from 'date-fns';
import {
  Button,
  CalendarCell,
  CalendarGrid,
  CalendarHeading,
  CalendarYearPicker,
  I18nProvider,
  Calendar as LibraryCalendar,
} from 'react-aria-components';
import { KOL_DATEPICKER_THEME as theme } from '../../tokens/datePickerTheme.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './Calendar.module.css';

/** As in Tue, Mar 5. */
const CHOSEN_DAY = { weekday: 'short', month: 'short', day: 'numeric' } as const;

export interface CalendarLimits {
  minDate?: Date | null;
  maxDate?: Date | null;
  /** Forbids the days after today. */
  disableFuture?: boolean;
  /** Forbids the days before today. */
  disablePast?: boolean;
}

export interface CalendarProps extends CalendarLimits {
  date: Date | null;
  /** Receives the tapped day, with the time of day that `date` has. */
  onAccept: (day: Date) => void;
  onYearChange?: () => void;
  /** Above the month: the chosen day, and a list to change the year. */
  hasToolbar?: boolean;
}

/** A month to pick a day from. Import it through LazyCalendar, so that its library loads where it shows. */
export function Calendar({
  date,
  onAccept,
  onYearChange,
  hasToolbar = false,
  minDate,
  maxDate,
  disableFuture,
  disablePast,
}: CalendarProps) {
  const today = new Date();
  const earliest = [minDate, disablePast && today].filter((limit) => limit instanceof Date);
  const latest = [maxDate, disableFuture && today].filter((limit) => limit instanceof Date);

  return (
    <I18nProvider locale="en-US">
      <LibraryCalendar
        className={styles.calendar}
        style={theme.view}
        // The most that a month needs, so that the box keeps its size from month to month.
        weeksInMonth={6}
        // In a dialog the focus would else go to the list of years, which browsers then frame even after a tap.
        autoFocus={hasToolbar}
        value={date && toCalendarDate(date)}
        minValue={earliest.length ? toCalendarDate(max(earliest)) : undefined}
        maxValue={latest.length ? toCalendarDate(min(latest)) : undefined}
        onChange={(day) => onAccept(toDate(day, date))}
      >
        {hasToolbar && (
          <div className={styles.toolbar} style={theme.toolbar}>
            <CalendarYearPicker visibleYears={200}>
              {({ items, onChange, ...picker }) => (
                <span className={styles.years}>
                  <select
                    {...picker}
                    className={styles.year}
                    style={theme.toolbarText}
                    onChange={(event) => {
                      onChange(event.target.value);
                      onYearChange?.();
                    }}
                  >
                    {items.map(({ id, formatted }) => (
                      <option key={id} value={id}>
                        {formatted}
                      </option>
                    ))}
                  </select>
                  <img src={Icon.ArrowDown} alt="" />
                </span>
              )}
            </CalendarYearPicker>
            <div className={styles.chosen} style={{ ...theme.toolbarText, ...theme.selectedToolbarText }}>
              {date?.toLocaleDateString('en-US', CHOSEN_DAY) ?? 'No date yet'}
            </div>
          </div>
        )}
        <div className={styles.month}>
          <Button slot="previous" className={styles.page} data-repeats>
            <img src={Icon.SelectorArrowRight} alt="" />
          </Button>
          <CalendarHeading className={styles.heading} />
          <Button slot="next" className={styles.page} data-repeats>
            <img src={Icon.SelectorArrowRight} alt="" />
          </Button>
        </div>
        <CalendarGrid className={styles.days}>
          {(day) => (
            <CalendarCell
              date={day}
              className={styles.day}
              style={({ isSelected, isDisabled, isToday }) =>
                isSelected
                  ? theme.selectedDay
                  : { ...theme.day, ...(isToday && theme.today), ...(isDisabled && theme.disabledDay) }
              }
            />
          )}
        </CalendarGrid>
      </LibraryCalendar>
    </I18nProvider>
  );
}

function toCalendarDate(date: Date): CalendarDate {
  return new CalendarDate(date.getFullYear(), date.getMonth() + 1, date.getDate());
}

/** The day at the time of day that `time` has, or at its start. */
function toDate({ year, month, day }: { year: number; month: number; day: number }, time: Date | null): Date {
  const date = new Date(time ?? new Date(2000, 0, 1));
  date.setFullYear(year, month - 1, day);
  return date;
}
