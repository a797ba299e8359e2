import { Typeface } from '@zek/responsive-common-ui/typeface';
import { line } from '#line';
import globalStyle from './globalStyle.css?inline';

/** The style of the page as a whole, in force while the app is shown. */
export const GlobalStyle = () => (
  <>
    <style>{globalStyle}</style>
    <Typeface display={line.showsTextBeforeFonts ? 'swap' : 'auto'} />
  </>
);
