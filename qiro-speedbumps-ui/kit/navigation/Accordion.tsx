/*
 * Turns child elements into titled sections and draws the content of the one whose id matches the
 * open id. The accordion holds no open state: a click on a title, or Enter or Space within the
 * content, only calls back with the next id, and the owner must pass that in again for anything to
 * change.
 */
import {
  Children,
  type CSSProperties,
  isValidElement,
  type KeyboardEvent,
  type ReactNode,
  useId,
} from 'react';
import { innerTestId } from '../innerTestId.ts';
import { Picture } from '../pictures/Picture.ts';
import styles from './Accordion.module.css';

export const ACCORDION_TYPE = { LINK: 'link', BLACK: 'black' } as const;

/** What the accordion reads of each child; the child itself is not drawn. */
export interface AccordionItemProps {
  /**
   * Must be unique within one accordion, as it serves as the React key, as part of the title's
   * element id and as the value reported.
   */
  itemId: string;
  title: ReactNode;
  type?: (typeof ACCORDION_TYPE)[keyof typeof ACCORDION_TYPE];
  style?: CSSProperties;
  children?: ReactNode;
}

export interface AccordionProps {
  children: ReactNode;
  /**
   * With null, or an id that no item has, all items are closed.
   */
  openedItemId?: string | null;
  /** Told the item to open, or null when the open one is to close. */
  onItemClick: (itemId: string | null) => void;
  dataTestId?: string;
}

/**
 * True for places where Enter and Space belong to the text or the choice being made, so they must
 * not close the item.
 */
const takesTyping = (target: EventTarget) =>
  target instanceof HTMLElement && (target.isContentEditable || target.matches('input, select, textarea'));

/** Items of which one at most is open. */
export function Accordion({ children, openedItemId = null, onItemClick, dataTestId }: AccordionProps) {
  // Prefixes the title ids, so that two accordions with the same item ids on one page don't clash
  // and each section is labelled by its own title.
  const id = useId();
  // Children.toArray flattens arrays and drops null and booleans; the filter then drops bare text,
  // which has no props to read.
  const items = Children.toArray(children).filter((child) => isValidElement<AccordionItemProps>(child));
  return (
    <div data-testid={dataTestId}>
      {items.map(({ props: { itemId, title, type = ACCORDION_TYPE.BLACK, style, children: content } }) => {
        const isOpen = itemId === openedItemId;
        // Pressing the open item asks for null, pressing another asks for its id.
        const choose = () => onItemClick(isOpen ? null : itemId);
        // Closing takes the content off the page, and what was typed there with it.
        const chooseByKey = (event: KeyboardEvent) => {
          if ((event.code === 'Enter' || event.code === 'Space') && !takesTyping(event.target)) {
            choose();
          }
        };
        // Sits before the title and points down for BLACK, after it and to the right for LINK.
        const chevron = (
          <img
            className={styles.chevron}
            src={type === ACCORDION_TYPE.LINK ? Picture.ChevronRight : Picture.ChevronDown}
            alt="chevron"
            aria-hidden="true"
          />
        );
        return (
          <div key={itemId} className={styles.item} style={style} data-type={type} data-open={isOpen}>
            <button
              id={`${id}${itemId}`}
              type="button"
              className={styles.title}
              aria-expanded={isOpen}
              data-testid={innerTestId(dataTestId, `_${itemId}-title`)}
              onClick={choose}
            >
              {type === ACCORDION_TYPE.BLACK && chevron}
              {title}
              {type === ACCORDION_TYPE.LINK && chevron}
            </button>
            <section
              className={styles.content}
              aria-labelledby={`${id}${itemId}`}
              data-testid={innerTestId(dataTestId, `_${itemId}-content`)}
              onKeyDown={chooseByKey}
            >
              {isOpen && content}
            </section>
          </div>
        );
      })}
    </div>
  );
}
