/*
 * Draws one toggle button per language and reports the id of the one clicked. Key presses are
 * passed up with the id, so the owner can handle them before the browser turns them into a click.
 * While loading, six placeholder tiles replace the list, whatever the data holds.
 */
import type { KeyboardEvent } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import styles from './DefaultRenderer.module.css';

export interface Language {
  id: string;
  name: string;
  /** The name in the language itself. */
  localName: string;
}

export interface LanguageRendererProps {
  data: Language[];
  /**
   * The id of the pressed tile; with an id that no language has, no tile is pressed or focused.
   */
  selected?: string;
  onChange: (id: string) => void;
  onKeyDown?: (event: KeyboardEvent, id: string) => void;
  isLoading?: boolean;
  dataTestId?: string;
}

/**
 * Defined once outside the component on purpose: React calls a ref function again when its
 * identity changes, so an inline one would pull the focus back on every render. It gets null when
 * the tile goes away.
 */
const takeFocus = (tile: HTMLElement | null) => tile?.focus();

/** Languages as a grid of tiles. */
export function DefaultRenderer({
  data,
  selected,
  onChange,
  onKeyDown,
  isLoading,
  dataTestId,
}: LanguageRendererProps) {
  return (
    <div className={styles.grid}>
      {isLoading
        ? Array.from({ length: 6 }, (_, index) => (
            <SkeletonPreloader key={index} style={{ width: 119, height: 56, borderRadius: 4 }} />
          ))
        : data.map(({ id, name, localName }) => (
            <button
              key={id}
              ref={id === selected ? takeFocus : undefined}
              type="button"
              className={styles.tile}
              aria-label={localName}
              aria-pressed={id === selected}
              data-testid={innerTestId(dataTestId, `-${id}`)}
              onClick={() => onChange(id)}
              onKeyDown={(event) => onKeyDown?.(event, id)}
            >
              <span className={styles.name}>{name}</span>
              <span className={styles.name}>{localName}</span>
            </button>
          ))}
    </div>
  );
}
