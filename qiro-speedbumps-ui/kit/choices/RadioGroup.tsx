/*
 * Shows entries as native radio fields, each with a drawn `RadioMark` beside it, and reports the
 * id of the one picked through `handleSelect`. It holds no state: the owner must pass the new
 * `selectedId` back before the mark moves. While loading, placeholders replace the entries; while
 * not valid, an error follows them.
 */
import { type CSSProperties, type HTMLAttributes, type ReactNode, useId } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { onEnter } from '../keys.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { Picture } from '../pictures/Picture.ts';
import styles from './RadioGroup.module.css';
import { RadioMark, type RadioMarkProps } from './RadioMark.tsx';

export interface RadioEntry {
  /**
   * Must be unique within the group, since it is the React key, the value handed to `handleSelect`
   * and the end of the entry's test id.
   */
  id: string;
  /**
   * Also the field's accessible name, which leaves `content` out of it.
   */
  displayName: string;
  /** Further content under the name. */
  content?: ReactNode;
  /**
   * Applies to the element around both the name and the content, not to the content alone.
   */
  contentStyle?: CSSProperties;
  /**
   * Blocks this entry only; `isDisabled` on the group blocks the field of each entry.
   */
  disabled?: boolean;
}

export interface RadioGroupProps extends Omit<HTMLAttributes<HTMLDivElement>, 'style'> {
  data: RadioEntry[];
  /**
   * An id that matches no entry, or none at all, leaves the whole group unchosen.
   */
  selectedId?: string;
  /**
   * Also called when the chosen entry is clicked again, so it must bear the same id twice.
   */
  handleSelect: (id: string) => void;
  /** Shows an entry's content only while the entry is chosen. */
  showContentOnClick?: boolean;
  /**
   * Kept while loading, so the placeholders stand in the same container style as the entries.
   */
  containerStyle?: CSSProperties;
  elementStyle?: CSSProperties;
  radioStyle?: CSSProperties;
  isValid?: boolean;
  /**
   * Shown only while `isValid` is false.
   */
  errorMessage?: string;
  iconVariant?: RadioMarkProps['variant'];
  isDisabled?: boolean;
  isLoading?: boolean;
  dataTestId?: string;
}

/** A choice of one among entries that are all in view. */
export function RadioGroup({
  data,
  selectedId,
  handleSelect,
  showContentOnClick = false,
  containerStyle,
  elementStyle,
  radioStyle,
  isValid = true,
  errorMessage,
  iconVariant = 'large',
  isDisabled = false,
  isLoading,
  dataTestId,
  ...rest
}: RadioGroupProps) {
  // Fields with the same name form one group for the browser. A generated name keeps two groups on
  // a page from mixing.
  const name = useId();
  if (isLoading) {
    // The number of rows is fixed at three, whatever `data` holds, as the entries may not be known
    // yet.
    return (
      <div style={containerStyle}>
        {[0, 1, 2].map((row) => (
          <div key={row} className={styles.placeholder} data-testid={innerTestId(dataTestId, `-${row}`)}>
            <SkeletonPreloader style={{ width: 24, height: 24, borderRadius: '50%' }} />
            <SkeletonPreloader style={{ width: 100, height: 20, borderRadius: 3 }} />
          </div>
        ))}
      </div>
    );
  }
  return (
    <div {...rest} role="radiogroup" aria-invalid={!isValid} style={containerStyle}>
      {data.map(({ id, displayName, content, contentStyle, disabled = false }) => {
        // The field is controlled and has no `onChange`; `readOnly` tells React that this is
        // intended. Content that is held back stays in the document but is `inert`, so neither
        // focus nor a screen reader gets into it.
        const isChosen = id === selectedId;
        return (
          <label
            key={id}
            className={styles.entry}
            style={elementStyle}
            data-with-content={Boolean(content) || undefined}
            data-testid={innerTestId(dataTestId, `-${id}`)}
          >
            <input
              className={styles.field}
              type="radio"
              name={name}
              checked={isChosen}
              disabled={isDisabled || disabled}
              aria-label={displayName}
              readOnly
              onClick={() => handleSelect(id)}
              onKeyDown={onEnter(() => handleSelect(id))}
            />
            <RadioMark
              variant={iconVariant}
              isChosen={isChosen}
              isValid={isValid}
              isDisabled={disabled}
              style={radioStyle}
            />
            <span className={styles.texts} style={contentStyle} data-disabled={disabled || undefined}>
              {displayName}
              <span className={styles.content} inert={!content || (showContentOnClick && !isChosen)}>
                {content}
              </span>
            </span>
          </label>
        );
      })}
      {!isValid && (
        <div
          className={styles.error}
          role="alert"
          aria-label={errorMessage}
          data-testid={innerTestId(dataTestId, '-error-message')}
        >
          <img src={Picture.Error} alt="error" width={16} height={16} aria-hidden="true" />
          {errorMessage}
        </div>
      )}
    </div>
  );
}
