import { Typeface } from '@zek/responsive-common-ui/typeface';
import globalStyle from './globalStyle.css?inline';

/** The style of the page as a whole, in force while the wizard is shown. */
export const GlobalStyle = () => (
  <>
    <style>{globalStyle}</style>
    <Typeface display="fallback" />
  </>
);
