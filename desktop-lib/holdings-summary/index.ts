import '@zek/responsive-common-ui/tokens.css';
import '../tokens.css';

export { ChartDonut } from './chart/ChartDonut.tsx';
export { colorPalette } from './chart/colorPalette.ts';
export { Legend } from './chart/Legend.tsx';
export { NotificationSimple } from './controls/NotificationSimple.tsx';
export { TabBar } from './controls/TabBar.tsx';
export { TitleWithTooltip } from './controls/TitleWithTooltip.tsx';
export { Toggle } from './controls/Toggle.tsx';
