import { BackToTop, List, type ListProps } from '@zek/responsive-common-ui';
import { createContext, type ReactNode, useContext, useLayoutEffect, useRef } from 'react';

export interface ListContainerProps<Item extends object> extends Omit<ListProps, 'data' | 'rowDecorator'> {
  data: readonly Item[];
  drawRow: (record: Item, isLast: boolean) => ReactNode;
  /** Offers a button back to the top, and starts there again when the records change. */
  backToTop?: boolean;
}

/** A list in the height that is left on its page. */
export function ListContainer<Item extends object>({
  data,
  drawRow,
  backToTop = false,
  ...rest
}: ListContainerProps<Item>) {
  const boxReference = useRef<HTMLDivElement>(null);
  const shownData = useRef(data);

  useLayoutEffect(() => {
    if (shownData.current === data) return;
    shownData.current = data;
    if (backToTop) boxReference.current?.scrollTo(0, 0);
  }, [data, backToTop]);

  const drawAt = (index: number) => {
    const record = data[index];
    return record && drawRow(record, index === data.length - 1);
  };
  return (
    <RowContext value={drawAt}>
      <List
        handleListRef={({ current }) => {
          boxReference.current = current;
        }}
        containerStyle={{ flex: 1, height: 'auto', minHeight: 0 }}
        {...rest}
        data={data}
        rowDecorator={<Row />}
      />
      {backToTop && <BackToTop elementRef={boxReference} />}
    </RowContext>
  );
}

const RowContext = createContext<(index: number) => ReactNode>(() => null);

/** The kit hands its rows all members of their records as properties, whatever services call them: only `index` is safe. */
const Row = ({ index = 0 }: { index?: number }) => useContext(RowContext)(index);
