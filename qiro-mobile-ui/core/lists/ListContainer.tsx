import { BackToTop, List, type ListProps } from '@zek/responsive-common-ui';
import { useLayoutEffect, useRef } from 'react';
import { useListHeight } from './useListHeight.ts';

export interface ListContainerProps extends ListProps {
  /** Offers a button back to the top, and starts there again when the records change. */
  backToTop?: boolean;
}

/** A list in the height that the total-value banner leaves. */
export function ListContainer({ data, backToTop = false, ...rest }: ListContainerProps) {
  const boxReference = useRef<HTMLDivElement>(null);
  const shownData = useRef(data);
  const containerHeight = useListHeight();

  useLayoutEffect(() => {
    if (shownData.current === data) return;
    shownData.current = data;
    if (backToTop) boxReference.current?.scrollTo(0, 0);
  }, [data, backToTop]);

  return (
    <>
      <List
        containerHeight={containerHeight}
        handleListRef={({ current }) => {
          boxReference.current = current;
        }}
        {...rest}
        data={data}
      />
      {backToTop && <BackToTop elementRef={boxReference} />}
    </>
  );
}
