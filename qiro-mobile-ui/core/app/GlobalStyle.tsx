import { fontFaces } from '@zek/responsive-common-ui/font-faces';
import { line } from '#line';
import globalStyle from './globalStyle.css?inline';

/** The style of the page as a whole, in force while the app is shown. */
export function GlobalStyle() {
  const typefaces = fontFaces(line.showsTextBeforeFonts ? 'swap' : 'auto');
  return <style>{typefaces + globalStyle}</style>;
}
