import { useState } from 'react';
import { LazyCalendar } from './LazyCalendar.tsx';

/** A calendar in the page that keeps its date to itself. */
export function Filters() {
  const [date, setDate] = useState(() => new Date());
  return <LazyCalendar date={date} onAccept={setDate} />;
}
