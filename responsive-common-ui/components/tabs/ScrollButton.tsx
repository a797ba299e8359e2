import { useEffect, useRef, useState } from 'react';
import { Icon } from '../icon/Icon.ts';
import styles from './ScrollButton.module.css';

/**
 * Stands at one end of a strip that scrolls sideways, and shows while that end is out of sight. For the
 * pointer alone: by keyboard, the strip follows the focus.
 */
export function ScrollButton({ side }: { side: 'left' | 'right' }) {
  const end = useRef<HTMLSpanElement>(null);
  const [isNeeded, setNeeded] = useState(false);

  useEffect(() => {
    if (!end.current) return;
    const observer = new IntersectionObserver((entries) =>
      setNeeded(entries.at(-1)?.isIntersecting === false),
    );
    observer.observe(end.current);
    return () => observer.disconnect();
  }, []);

  return (
    <>
      <span ref={end} className={styles.end} data-side={side} />
      {isNeeded && (
        <button
          type="button"
          className={styles.button}
          data-side={side}
          tabIndex={-1}
          aria-hidden
          onClick={({ currentTarget: { parentElement: strip } }) =>
            strip?.scrollBy({ left: (side === 'left' ? -0.8 : 0.8) * strip.clientWidth })
          }
        >
          <img src={Icon.SelectorArrowRight} alt="" />
        </button>
      )}
    </>
  );
}
