import { useWindowHeight } from '@zek/responsive-common-ui/window-height';
import { useAppSelector } from '#core/store/mobileStore.ts';

/** The height in px that a list has below the total-value banner, or below `offset` px where one is given. */
export function useListHeight(offset?: number): number {
  const topOffset = useAppSelector(({ listTopOffset }) => listTopOffset);
  return useWindowHeight() - (offset || topOffset);
}
