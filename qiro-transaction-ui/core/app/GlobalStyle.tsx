import { fontFaces } from '@zek/responsive-common-ui/font-faces';
import globalStyle from './globalStyle.css?inline';

/** The style of the page as a whole, in force while the wizard is shown. */
export const GlobalStyle = () => <style>{fontFaces('fallback') + globalStyle}</style>;
