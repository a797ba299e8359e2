/* What every release of the kit offers. */
import './tokens/tokens.css';
import './components/focus.css';
import './components/touchArea.css';

export { BackToTop, type BackToTopProps } from './components/back-to-top/BackToTop.tsx';
export { Button, type ButtonProps } from './components/buttons/Button.tsx';
export { IconButton, type IconButtonProps } from './components/buttons/IconButton.tsx';
export { Checkbox, type CheckboxProps } from './components/choices/Checkbox.tsx';
export { RadioGroup, type RadioGroupProps } from './components/choices/RadioGroup.tsx';
export { ToggleSwitch, type ToggleSwitchProps } from './components/choices/ToggleSwitch.tsx';
export { DatePicker, type DatePickerProps } from './components/date-pickers/DatePicker.tsx';
export {
  DateRangeSelector,
  type DateRangeSelectorProps,
} from './components/date-pickers/DateRangeSelector.tsx';
export { Filters } from './components/date-pickers/Filters.tsx';
export { Icon } from './components/icon/Icon.ts';
export { CustomInput, type CustomInputProps } from './components/inputs/CustomInput.tsx';
export { DropDown, type DropDownProps } from './components/inputs/DropDown.tsx';
export { ErrorMessage, type ErrorMessageProps } from './components/inputs/ErrorMessage.tsx';
export { SelectedListItem, type SelectedListItemProps } from './components/inputs/SelectedListItem.tsx';
export { Selector, type SelectorProps } from './components/inputs/Selector.tsx';
export { TextInput, type TextInputProps } from './components/inputs/TextInput.tsx';
export { List, type ListProps } from './components/lists/List.tsx';
export { ListWrapper, type ListWrapperProps } from './components/lists/ListWrapper.tsx';
export { Stack, type StackProps } from './components/lists/Stack.tsx';
export { SkeletonPreloader, type SkeletonPreloaderProps } from './components/loading/SkeletonPreloader.tsx';
export { Spinner, type SpinnerProps } from './components/loading/Spinner.tsx';
export { SpinnerIcon, type SpinnerIconProps } from './components/loading/SpinnerIcon.tsx';
export { ErrorSplash, type ErrorSplashProps } from './components/notices/ErrorSplash.tsx';
export { InformationNotice, type InformationNoticeProps } from './components/notices/InformationNotice.tsx';
export type { NotificationItem } from './components/notices/NotificationBox.tsx';
export {
  NotificationContainer,
  type NotificationContainerProps,
} from './components/notices/NotificationContainer.tsx';
export { Modal, type ModalProps } from './components/overlays/Modal.tsx';
export { Tooltip, type TooltipProps } from './components/overlays/Tooltip.tsx';
export { RCurrency, type RCurrencyProps } from './components/renderers/RCurrency.tsx';
export { RDate, type RDateProps } from './components/renderers/RDate.tsx';
export { RDefault, type RDefaultProps } from './components/renderers/RDefault.tsx';
export { REntries, type REntriesProps } from './components/renderers/REntries.tsx';
export { Accordion, type AccordionProps } from './components/sections/Accordion.tsx';
export { AccordionSection, type AccordionSectionProps } from './components/sections/AccordionSection.tsx';
export { ExpandCollapse, type ExpandCollapseProps } from './components/sections/ExpandCollapse.tsx';
export { ShowMore, type ShowMoreProps } from './components/sections/ShowMore.tsx';
export { Switch, type SwitchProps } from './components/tabs/Switch.tsx';
export { TabbedPills, type TabbedPillsProps } from './components/tabs/TabbedPills.tsx';
export type { TabItem } from './components/tabs/TabItem.ts';
export { Tabs, type TabsProps } from './components/tabs/Tabs.tsx';
export { TransactionSummary, type TransactionSummaryProps } from './components/wizard/TransactionSummary.tsx';
export { WizardWrapper, type WizardWrapperProps } from './components/wizard/WizardWrapper.tsx';
export type { DateArray } from './dates/dateArray.ts';
export {
  BACK_TO_TOP_DEFAULT,
  DATE_FORMAT,
  DEFAULT_DATE_FORMAT,
  NOTIFICATION_TYPE,
  RCURRENCY_DEFAULTS,
  RDATE_DEFAULTS,
  SELECTOR_DEFAULTS,
  SWITCH_DEFAULT,
  TABS_VARIANT,
  TRANSACTION_STATUS,
} from './tokens/elementConstants.ts';
export {
  KOL_ANIMATION,
  KOL_BODY_1,
  KOL_BODY_2,
  KOL_BODY_3,
  KOL_BORDER,
  KOL_FONT_FAMILY,
  KOL_HEADER_4,
  KOL_HEADER_5,
} from './tokens/tokens.ts';
