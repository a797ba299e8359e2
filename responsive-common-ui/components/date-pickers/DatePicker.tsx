import { isValid } from 'date-fns';
import { type CSSProperties, type HTMLAttributes, type ReactNode, useState } from 'react';
import { useLoadAhead } from '../../lifecycle/loadAhead.ts';
import { kitLine } from '../../line.ts';
import { DATE_FORMAT } from '../../tokens/elementConstants.ts';
import { Modal } from '../overlays/Modal.tsx';
import type { CalendarLimits } from './Calendar.tsx';
import { DateField } from './DateField.tsx';
import { LazyCalendar } from './LazyCalendar.tsx';
import { TypedDateField } from './TypedDateField.tsx';

const laterParts = [LazyCalendar];

export interface DatePickerProps
  extends CalendarLimits,
    Omit<HTMLAttributes<HTMLElement>, 'children' | 'onChange' | 'onClick'> {
  date?: Date | null;
  /** How the field shows the date, unless it is typed. */
  dateFormat?: string;
  label: ReactNode;
  /** Receives a day picked in the calendar, or what was typed: the date read from the text, and the text. */
  onChange: (date: Date | null, text?: string) => void;
  disabled?: boolean;
  /** Where the calendar's modal is placed. */
  modalContainer?: Element;
  containerStyle?: CSSProperties;
  /** Lets the date be typed, with the calendar behind a button. */
  isKeyboardPicker?: boolean;
  isError?: boolean;
}

/** A date field that opens a calendar. */
export function DatePicker({
  date: givenDate = null,
  dateFormat = DATE_FORMAT.DEFAULT,
  containerStyle,
  onChange,
  minDate,
  maxDate,
  disableFuture,
  disablePast,
  modalContainer,
  isKeyboardPicker = false,
  isError = false,
  ...rest
}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const [isYearChanged, setYearChanged] = useState(false);
  useLoadAhead(laterParts);
  const date = givenDate && isValid(givenDate) ? givenDate : null;
  const { adaptsDateFields, typesDates } = kitLine;
  const field = {
    ...rest,
    date,
    containerStyle: adaptsDateFields ? containerStyle : undefined,
    isError: typesDates && isError,
    onOpen: () => setOpen(true),
  };

  /** The first day of a field without a date, and the first after a change of year, leave the calendar open. */
  function acceptDay(day: Date) {
    onChange(day);
    setYearChanged(false);
    if ((date || !adaptsDateFields) && !isYearChanged) setOpen(false);
  }

  return (
    <>
      {typesDates && isKeyboardPicker ? (
        <TypedDateField {...field} onType={onChange} />
      ) : (
        <DateField {...field} dateFormat={adaptsDateFields ? dateFormat : DATE_FORMAT.DEFAULT} />
      )}
      <Modal
        show={isOpen}
        title="Pick a date"
        headless
        closeOnOutsideClick
        onClose={() => setOpen(false)}
        container={modalContainer}
        styleModal={{ width: 343, maxWidth: '100%', padding: 0 }}
      >
        <LazyCalendar
          hasToolbar
          date={date}
          minDate={minDate}
          maxDate={maxDate}
          disableFuture={disableFuture}
          disablePast={disablePast}
          onAccept={acceptDay}
          onYearChange={() => setYearChanged(true)}
        />
      </Modal>
    </>
  );
}
