// A kit for other pages, too. The identity check uses only its buttons, fields and spinner.
import './tokens/tokens.css';

export { Checkbox, type CheckboxProps } from './choices/Checkbox.tsx';
export { type RadioEntry, RadioGroup, type RadioGroupProps } from './choices/RadioGroup.tsx';
export { Toggle, type ToggleProps } from './choices/Toggle.tsx';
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
export {
  ACCORDION_TYPE,
  Accordion,
  type AccordionItemProps,
  type AccordionProps,
} from './navigation/Accordion.tsx';
export { Carousel, type CarouselProps, TRANSITION_TYPE } from './navigation/Carousel.tsx';
export { StepProgressBar, type StepProgressBarProps } from './navigation/StepProgressBar.tsx';
export { type Tab, TabbedSection, type TabbedSectionProps } from './navigation/TabbedSection.tsx';
export {
  type ProgressStep,
  VStepProgressBar,
  type VStepProgressBarProps,
} from './navigation/VStepProgressBar.tsx';
export { DefaultRenderer, type Language, type LanguageRendererProps } from './overlays/DefaultRenderer.tsx';
export { Flyout, type FlyoutProps } from './overlays/Flyout.tsx';
export { LanguageSelector, type LanguageSelectorProps } from './overlays/LanguageSelector.tsx';
export { Modal, type ModalProps } from './overlays/Modal.tsx';
export { Notify, type NotifyProps } from './overlays/Notify.tsx';
export {
  NOTIFY_TYPE,
  type NotificationEntry,
  NotifyItem,
  type NotifyItemProps,
} from './overlays/NotifyItem.tsx';
export { CompanyLogo, type CompanyLogoProps } from './text/CompanyLogo.tsx';
export { Link, type LinkProps } from './text/Link.tsx';
export { LinkList, type LinkListProps } from './text/LinkList.tsx';
export { Text, type TextProps } from './text/Text.tsx';
