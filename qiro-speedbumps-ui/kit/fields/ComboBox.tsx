import { Children, isValidElement, type ReactNode } from 'react';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import type { ComboOptionProps } from './ComboOption.tsx';
import { MenuSelect, type MenuSelectProps } from './MenuSelect.tsx';
import { NativeSelect } from './NativeSelect.tsx';

export interface ComboBoxProps extends Omit<MenuSelectProps, 'options'> {
  /** The `ComboOption`s. */
  children: ReactNode;
  /** Uses the browser's own select in place of the kit's menu. */
  isMobileNativeSelect?: boolean;
  isLoading?: boolean;
}

/** A choice of one from a list. */
export function ComboBox({ children, isMobileNativeSelect, isLoading, ...rest }: ComboBoxProps) {
  if (isLoading) {
    return <SkeletonPreloader style={{ height: 62 }} />;
  }
  const options = Children.toArray(children).filter((child) => isValidElement<ComboOptionProps>(child));
  return isMobileNativeSelect ? (
    <NativeSelect {...rest} options={options} />
  ) : (
    <MenuSelect {...rest} options={options} />
  );
}
