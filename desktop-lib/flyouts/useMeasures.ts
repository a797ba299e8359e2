import { type RefObject, useEffect, useLayoutEffect, useState } from 'react';
import { type FlyoutMeasures, type MeasureOptions, measureFlyout, UNMEASURED } from './measureFlyout.ts';

/** Milliseconds after the last change of size until the window is measured again. */
const RESIZE_PAUSE = 100;

interface UseMeasuresOptions extends MeasureOptions {
  /** Names the present state: the flyout is measured anew whenever this text changes. */
  moment: string;
  followsResize: boolean;
}

/** Measures a flyout as soon as it is drawn, since only then does its panel show how much room it needs. */
export function useMeasures(
  wrapper: RefObject<HTMLElement | null>,
  { moment, followsResize, ...options }: UseMeasuresOptions,
): FlyoutMeasures {
  const [measured, setMeasured] = useState({ moment: '', measures: UNMEASURED });

  useLayoutEffect(() => {
    if (wrapper.current && measured.moment !== moment) {
      setMeasured({ moment, measures: measureFlyout(wrapper.current, options) });
    }
  });

  useEffect(() => {
    if (!followsResize) return;
    let timer: number | undefined;
    const handleResize = () => {
      clearTimeout(timer);
      timer = window.setTimeout(() => setMeasured((last) => ({ ...last, moment: '' })), RESIZE_PAUSE);
    };
    window.addEventListener('resize', handleResize);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('resize', handleResize);
    };
  }, [followsResize]);

  return measured.measures;
}
