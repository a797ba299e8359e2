import './tokens/tokens.css';
import './components/focus.css';

export { Button, type ButtonProps } from './components/buttons/Button.tsx';
export type { DateArray } from './dates/dateArray.ts';
export { hooks } from './hooks/index.ts';
export {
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
