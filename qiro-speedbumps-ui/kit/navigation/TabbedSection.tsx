import { useEffect, useRef, useState } from 'react';
import styles from './TabbedSection.module.css';

export interface Tab {
  /** Its position, counted from 0. */
  id: number;
  label: string;
  /** In pixels; else as wide as the label. */
  width?: number;
}

export interface TabbedSectionProps {
  data: Tab[];
  selectedId: number;
  onChange: (id: number) => void;
}

const placeOf = (tab?: Element) =>
  tab instanceof HTMLElement ? { left: tab.offsetLeft, width: tab.offsetWidth } : { left: 0, width: 0 };

/** A strip of tabs whose indicator slides to the selected one. */
export function TabbedSection({ data, selectedId, onChange }: TabbedSectionProps) {
  const strip = useRef<HTMLDivElement>(null);
  const [indicator, setIndicator] = useState(placeOf());

  // The tabs take their final width only after they are drawn.
  useEffect(() => {
    const timer = setTimeout(() => setIndicator(placeOf(strip.current?.children[selectedId])), 50);
    return () => clearTimeout(timer);
  }, [selectedId]);

  return (
    <div className={styles.section}>
      <div ref={strip} className={styles.strip} role="tablist">
        {data.map(({ id, label, width }) => (
          <button
            key={id}
            type="button"
            role="tab"
            className={styles.tab}
            style={{ width }}
            aria-selected={id === selectedId}
            data-tabid={id}
            data-testid={`tab-item-${id}`}
            onFocus={() => onChange(id)}
            onClick={(event) => {
              if (id !== selectedId) {
                setIndicator(placeOf(event.currentTarget));
                onChange(id);
              }
            }}
          >
            {label}
          </button>
        ))}
      </div>
      <div className={styles.indicator} style={indicator} />
    </div>
  );
}
