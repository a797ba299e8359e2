import { BackToTop, List, type ListProps } from '@zek/responsive-common-ui';
import { useLayoutEffect, useRef } from 'react';

export interface ListContainerProps extends ListProps {
  /** Offers a button back to the top, and starts there again when the records change. */
  backToTop?: boolean;
}

/** A list in the height that is left on its page. */
export function ListContainer({ data, backToTop = false, ...rest }: ListContainerProps) {
  const boxReference = useRef<HTMLDivElement>(null);
  const shownData = useRef(data);

  useLayoutEffect(() => {
    if (shownData.current === data) return;
    shownData.current = data;
    if (backToTop) boxReference.current?.scrollTo(0, 0);
  }, [data, backToTop]);

  return (
    <>
      <List
        handleListRef={({ current }) => {
          boxReference.current = current;
        }}
        containerStyle={{ flex: 1, height: 'auto', minHeight: 0 }}
        {...rest}
        data={data}
      />
      {backToTop && <BackToTop elementRef={boxReference} />}
    </>
  );
}
