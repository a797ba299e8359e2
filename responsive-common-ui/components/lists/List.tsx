import {
  type CSSProperties,
  type HTMLAttributes,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { classes } from '../classes.ts';
import styles from './List.module.css';
import { ListRows, ListRowsInView } from './ListRows.tsx';
import slides from './slide.module.css';
import { useKeptOffset } from './useKeptOffset.ts';
import { useRowFocus } from './useRowFocus.ts';
import { type Slide, useSlideEnd } from './useSlideEnd.ts';
import { useViewHeight } from './useViewHeight.ts';

export interface ListProps extends Omit<HTMLAttributes<HTMLDivElement>, 'style'> {
  /** The name under which a `ListWrapper` remembers how far the list was scrolled. */
  uniqueId: string;
  data: readonly object[];
  /** The row template; it gets the record's members, `handleRecordSelect`, `index` and `isLastElem`. */
  rowDecorator: ReactElement;
  /** A header above the rows that slides with them. */
  children?: ReactNode;
  errorRenderer?: ReactNode;
  noDataRenderer?: ReactNode;
  /** Stands below the content in every state. */
  endListRenderer?: ReactNode;
  /** In px; a list that draws only the rows in view needs it. */
  recordHeight?: number | string;
  handleRecordSelect?: (...given: never[]) => unknown;
  /** Receives the reference to the scrolled box once. */
  handleListRef?: (reference: RefObject<HTMLDivElement | null>) => void;
  isLoading?: boolean;
  isError?: boolean;
  /** The content of each placeholder row. */
  preloaderRenderer?: ReactNode;
  preloaderFakeRecordCount?: number;
  /** A panel covers the list: it slides out to the left. */
  isHidden?: boolean;
  /** The length of the slides in ms. */
  animationDuration?: number;
  /** Draw only the rows in view. */
  virtualizedList?: boolean;
  /** Drop the rows while the list is covered. */
  virtualizedStack?: boolean;
  hideScrollbar?: boolean;
  /** Bring back the offset to which the list was scrolled. */
  memoScrollPos?: boolean;
  /** Rows per view, in place of the number that the height gives. */
  numberOfVirtualizedRecords?: number;
  /** The height in px of what stands above the list, which is also that of `children`. */
  viewportVerticalDisplacement?: number;
  /** The height in px to share with what stands above the list, in place of the window's. */
  containerHeight?: number;
  /** Rows drawn above and below those in view. */
  recordOverscan?: number;
  containerStyle?: CSSProperties;
  listStyle?: CSSProperties;
}

/** A scrolled list of records that draws only the rows in view and slides away when a panel covers it. */
export function List({
  uniqueId,
  data,
  rowDecorator,
  children,
  errorRenderer,
  noDataRenderer,
  endListRenderer,
  recordHeight = 'auto',
  handleRecordSelect,
  handleListRef,
  isLoading = false,
  isError = false,
  preloaderRenderer,
  preloaderFakeRecordCount = 10,
  isHidden = false,
  animationDuration = 250,
  virtualizedList = true,
  virtualizedStack = true,
  hideScrollbar = false,
  memoScrollPos = true,
  numberOfVirtualizedRecords,
  viewportVerticalDisplacement = 0,
  containerHeight,
  recordOverscan = 2,
  containerStyle,
  listStyle,
  className,
  ...rest
}: ListProps) {
  const boxReference = useRef<HTMLDivElement>(null);
  const [slide, setSlide] = useState<Slide>();
  const [isAway, setAway] = useState(false);
  const height = useViewHeight(containerHeight, viewportVerticalDisplacement);

  const nextSlide = isHidden ? 'slideCenterToLeft' : slide && 'slideLeftToCenter';
  if (slide !== nextSlide) {
    setSlide(nextSlide);
    setAway(false);
  }
  useSlideEnd(boxReference, slide, () => setAway(isHidden));
  useRowFocus(boxReference, isHidden);

  const reportBox = useEffectEvent(() => {
    handleListRef?.(boxReference);
  });
  useLayoutEffect(() => reportBox(), []);
  useKeptOffset(boxReference, uniqueId, {
    isCovered: isHidden,
    // Rows that stay while a panel covers them keep their offset by themselves.
    isRestored: memoScrollPos && (virtualizedStack || !slide),
  });

  function drawContent(): ReactNode {
    if (isLoading) {
      return Array.from({ length: preloaderFakeRecordCount }, (_, index) => (
        <div
          key={index}
          data-testid={`skeletonpreloader-list-item-${index}`}
          style={{ height: recordHeight }}
        >
          {preloaderRenderer}
        </div>
      ));
    }
    if (isError) return errorRenderer;
    if (data.length === 0) return noDataRenderer;
    if (!isValidElement(rowDecorator)) return <MissingProperty name="rowDecorator" />;
    if (virtualizedStack && isAway) return null;

    const rows = { data, decorator: rowDecorator, handleRecordSelect, style: listStyle };
    if (!virtualizedList) return <ListRows {...rows} height={recordHeight} />;
    if (typeof recordHeight !== 'number') return <MissingProperty name="recordHeight" />;
    const rowsPerView = numberOfVirtualizedRecords || Math.max(0, Math.ceil(height / recordHeight));
    return (
      <ListRowsInView
        {...rows}
        listId={uniqueId}
        height={recordHeight}
        boxReference={boxReference}
        rowsPerView={rowsPerView}
        overscan={recordOverscan}
      />
    );
  }

  const duration = { animationDuration: `${animationDuration}ms` };
  return (
    <>
      {children && (
        <div
          data-testid="children-container"
          className={slides.slide}
          data-slide={slide}
          style={{ ...duration, height: viewportVerticalDisplacement || undefined }}
        >
          {children}
        </div>
      )}
      <div
        data-testid="list-container"
        // Rows take the focus, which the arrow keys scroll. What stands in their place may be long, too.
        tabIndex={data.length === 0 && !isLoading ? 0 : undefined}
        {...rest}
        ref={boxReference}
        className={classes(styles.box, slides.slide, className)}
        data-slide={slide}
        data-hides-scrollbar={hideScrollbar || undefined}
        style={{ ...duration, height: height || undefined, ...containerStyle }}
      >
        {drawContent()}
        {endListRenderer}
      </div>
    </>
  );
}

function MissingProperty({ name }: { name: string }) {
  return <div className={styles.error}>Error: You likely forgot to pass `{name}` prop.</div>;
}
