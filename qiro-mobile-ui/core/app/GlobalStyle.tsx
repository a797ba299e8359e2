import { line } from '../../line.ts';
import globalStyle from './globalStyle.css?inline';

const FACES = [
  'HouseLight',
  'HouseLightBold',
  'HouseLightItalic',
  'HouseRegular',
  'HouseRegularBold',
  'HouseRegularItalic',
];

/** Scripts and typefaces stand in one folder, whatever page has loaded the app. */
const { url: scriptUrl } = import.meta;
const fontFolder = new URL('fonts/', scriptUrl).href;

const fontFace = (name: string) => `@font-face {
  font-family: "${name}";
  ${line.showsTextBeforeFonts ? 'font-display: swap;' : ''}
  src: url("${fontFolder}${name}.eot"),
    url("${fontFolder}${name}.woff2") format("woff2"),
    url("${fontFolder}${name}.woff") format("woff"),
    url("${fontFolder}${name}.ttf") format("truetype");
}`;

/** The style of the page as a whole, in force while the app is shown. */
export function GlobalStyle() {
  return <style>{[...FACES.map(fontFace), globalStyle].join('\n')}</style>;
}
