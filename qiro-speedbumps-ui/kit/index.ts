import './tokens/tokens.css';

export { BUTTON_TYPE, Button, type ButtonProps } from './fields/Button.tsx';
export { ComboBox, type ComboBoxProps } from './fields/ComboBox.tsx';
export { ComboOption, type ComboOptionProps } from './fields/ComboOption.tsx';
export { TextInput, type TextInputProps } from './fields/TextInput.tsx';
export { LayoutGrid, type LayoutGridProps, PADDING } from './layout/LayoutGrid.tsx';
export { ALIGN, LayoutGridColumn, type LayoutGridColumnProps } from './layout/LayoutGridColumn.tsx';
export { LayoutGridRow, type LayoutGridRowProps } from './layout/LayoutGridRow.tsx';
export { PageWrapper } from './layout/PageWrapper.tsx';
export { useSizes } from './layout/useSizes.ts';
export { SkeletonPreloader, type SkeletonPreloaderProps } from './loading/SkeletonPreloader.tsx';
export { Spinner, type SpinnerProps } from './loading/Spinner.tsx';
export { CompanyLogo, type CompanyLogoProps } from './text/CompanyLogo.tsx';
export { Link, type LinkProps } from './text/Link.tsx';
export { LinkList, type LinkListProps } from './text/LinkList.tsx';
export { Text, type TextProps } from './text/Text.tsx';
