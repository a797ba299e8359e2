/*
 * Draws a header button above a foldable body. Whether it is open comes from `isOpened` alone: a
 * tap only calls `onHeaderClick`, and the owner has to pass the new value back. The one state held
 * here is whether the header was ever tapped, which goes to the style sheet as a data attribute.
 */
import { type CSSProperties, type HTMLAttributes, type ReactNode, useState } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './AccordionSection.module.css';
import { Foldable } from './Foldable.tsx';

/**
 * The HTML `title` is a string, so it is left out to make way for one that takes any node.
 */
export interface AccordionSectionProps extends Omit<HTMLAttributes<HTMLElement>, 'title'> {
  children: ReactNode;
  /** Shows the mark of a changed section. */
  isChanged: boolean;
  /** The upper line of the header. */
  title?: ReactNode;
  /** The main line of the header. */
  label?: ReactNode;
  /**
   * Open when not given.
   */
  isOpened?: boolean;
  /** The header stays at the top while its body scrolls by. */
  isStickyHeader?: boolean;
  /**
   * Called at each tap, whether the section is open or closed.
   */
  onHeaderClick?: () => void;
  /**
   * Takes precedence over `isSuccess`.
   */
  isError?: boolean;
  /**
   * Has an effect only where `kitLine.variesSections` holds, as does `variant`.
   */
  isSuccess?: boolean;
  variant?: 'default' | 'simple';
  headerStyle?: CSSProperties;
  bodyStyle?: CSSProperties;
}

/**
 * The keys also serve as the alternative text of the pictures.
 */
const STATUS_PICTURES = { error: Icon.IconError, success: Icon.IconOk };

/** A titled section that opens and closes with a tap on its header; its owner holds which. */
export function AccordionSection({
  children,
  isChanged,
  title,
  label,
  isOpened = true,
  isStickyHeader = false,
  onHeaderClick,
  isError = false,
  isSuccess = false,
  variant = 'default',
  headerStyle,
  bodyStyle,
  className,
  ...rest
}: AccordionSectionProps) {
  // Never goes back to false, so it tells a section that a tap has moved from one that its props
  // opened.
  const [isTapped, setTapped] = useState(false);
  const look = kitLine.variesSections ? variant : 'default';
  // May be false, in which case no mark is drawn.
  const status = isError ? 'error' : kitLine.variesSections && isSuccess && 'success';
  const statusMark = status && <img className={styles.status} src={STATUS_PICTURES[status]} alt={status} />;
  return (
    <section
      data-testid="accordion-section-container"
      {...rest}
      className={classes(styles.section, className)}
      data-variant={look}
      data-open={isOpened || undefined}
      data-tapped={isTapped || undefined}
    >
      <button
        type="button"
        aria-expanded={isOpened}
        className={styles.header}
        style={headerStyle}
        data-testid="accordion-header"
        data-sticky={isStickyHeader || undefined}
        onClick={() => {
          // React applies this together with the owner's update, so `data-tapped` is already there
          // when `data-open` changes.
          setTapped(true);
          onHeaderClick?.();
        }}
      >
        <span className={styles.lines}>
          {title && (
            <span className={styles.title}>
              {title} {statusMark}
            </span>
          )}
          <span className={styles.label}>
            {label}
            {isChanged && <span className={styles.changed} data-testid="changed-mark" />}
            {!title && kitLine.variesSections && statusMark}
          </span>
        </span>
        {look === 'simple' ? (
          <span className={styles.plus} />
        ) : (
          <img className={styles.chevron} src={Icon.ChevronDown} alt="opened-icon" aria-hidden />
        )}
      </button>
      <Foldable isOpen={isOpened} className={styles.body} style={bodyStyle} data-testid="accordion-body">
        {children}
      </Foldable>
    </section>
  );
}
