import './tokens/tokens.css';
import './components/focus.css';

export { Button, type ButtonProps } from './components/buttons/Button.tsx';
export { Icon } from './components/icon/Icon.ts';
export { Modal, type ModalProps } from './components/overlays/Modal.tsx';
export { MuiTooltip, type MuiTooltipProps } from './components/overlays/MuiTooltip.tsx';
export { Tooltip, type TooltipProps } from './components/overlays/Tooltip.tsx';
export type { DateArray } from './dates/dateArray.ts';
export { hooks } from './hooks/index.ts';
export { KOL_DATEPICKER_THEME } from './tokens/datePickerTheme.ts';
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
export { COMMON_INPUT_FONT_CSS, COMMON_INPUT_STYLE, COMMON_LABEL_FONT_CSS } from './tokens/inputStyle.ts';
export {
  KOL_ANIMATION,
  KOL_BODY_1,
  KOL_BODY_2,
  KOL_BODY_3,
  KOL_BORDER,
  KOL_COLORS,
  KOL_FONT_FAMILY,
  KOL_HEADER_4,
  KOL_HEADER_5,
  KOL_SPACING,
} from './tokens/tokens.ts';
export { utils } from './utils.ts';
