import { useWindowHeight } from '@zek/responsive-common-ui/window-height';
import { useAppSelector } from '../store/mobileStore.ts';

/** The height in px that a list has below the total-value banner, or below `offset` px where one is given. */
export function useListHeight(offset?: number): number {
  const topOffset = useAppSelector(({ core }) => core.list.topOffset);
  return useWindowHeight() - (offset || topOffset);
}
