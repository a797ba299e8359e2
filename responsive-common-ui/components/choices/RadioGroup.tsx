import { type CSSProperties, type HTMLAttributes, type ReactNode, useId, useState } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { ErrorMessage } from '../inputs/ErrorMessage.tsx';
import { RadioContent } from './RadioContent.tsx';
import styles from './RadioGroup.module.css';
import { RadioPicture, type RadioSize } from './RadioPicture.tsx';

export type RadioId = string | number | boolean;

export interface RadioEntry<Id extends RadioId> {
  id: Id;
  displayName: ReactNode;
  /** Shown under the name. */
  content?: ReactNode;
  contentStyle?: CSSProperties;
  disabled?: boolean;
}

export interface RadioGroupProps<Id extends RadioId>
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children'> {
  data: readonly RadioEntry<Id>[];
  /** Receives the id of a tapped choice, also when it is the chosen one. */
  handleSelect: (id: Id) => void;
  selectedId?: RadioId | null;
  /** Shows an entry's content only while the entry is chosen. */
  showContentOnClick?: boolean;
  containerStyle?: CSSProperties;
  elementStyle?: CSSProperties;
  radioStyle?: CSSProperties;
  isValid?: boolean;
  errorMessage?: string;
  iconVariant?: Exclude<RadioSize, 'only'>;
  /** Draws the chosen radio as a dark disc with a light dot. */
  iconInvert?: boolean;
}

/** Choices of which one can be taken, one under the other. */
export function RadioGroup<Id extends RadioId>({
  data,
  handleSelect,
  selectedId,
  showContentOnClick = false,
  containerStyle,
  elementStyle,
  radioStyle,
  isValid = true,
  errorMessage,
  iconVariant = 'large',
  iconInvert = false,
  className,
  style,
  ...rest
}: RadioGroupProps<Id>) {
  const groupId = useId();
  const errorId = `${groupId}-error`;
  const [tappedId, setTappedId] = useState<Id>();
  const size = kitLine.sizesRadios ? iconVariant : 'only';

  return (
    <>
      <div
        role="radiogroup"
        aria-describedby={isValid ? undefined : errorId}
        aria-invalid={!isValid}
        {...rest}
        className={classes(styles.group, className)}
        style={{ ...style, ...containerStyle }}
      >
        {data.map(({ id, displayName, content, contentStyle, disabled = false }) => {
          const isChosen = id === selectedId;
          const radioId = `${groupId}-${id}`;
          const nameId = `${radioId}-name`;
          return (
            // The label reaches over the content, so that a tap on its text chooses the entry as well.
            // Controls in the content keep their taps and their names.
            <label
              key={String(id)}
              htmlFor={radioId}
              className={styles.choice}
              style={elementStyle}
              data-disabled={disabled || undefined}
              data-touch-area
              data-testid={`radiowrapper-${id}`}
            >
              <span className={styles.radio} style={radioStyle} data-size={size} data-shows-focus>
                <input
                  id={radioId}
                  type="radio"
                  name={groupId}
                  aria-labelledby={nameId}
                  checked={isChosen}
                  readOnly
                  disabled={disabled}
                  onClick={() => {
                    // What is open already must not open once more.
                    if (!isChosen) setTappedId(id);
                    handleSelect(id);
                  }}
                />
                <RadioPicture
                  size={size}
                  isChosen={isChosen}
                  isInverted={kitLine.invertsRadios && iconInvert}
                  isInvalid={!isValid}
                  isDisabled={disabled}
                />
              </span>
              <div className={styles.text}>
                <div id={nameId} className={styles.name}>
                  {displayName}
                </div>
                {content && (
                  <RadioContent
                    isShown={!showContentOnClick || isChosen}
                    isTapped={showContentOnClick && tappedId !== undefined && tappedId === selectedId}
                    style={contentStyle}
                  >
                    {content}
                  </RadioContent>
                )}
              </div>
            </label>
          );
        })}
      </div>
      {!isValid && <ErrorMessage id={errorId} errorMessage={errorMessage} />}
    </>
  );
}
