import './page.css';
import { fontFaces } from '@zek/responsive-common-ui/font-faces';
import { CatReporting, constants } from '../cat/index.ts';
import { line } from '../line.ts';

const typeface = fontFaces();

/** The page that the phone app opens when regulatory reporting lacks the participant's identity data. */
export function SpeedbumpsApp() {
  return (
    <div data-version={line.version}>
      <style>{typeface}</style>
      <CatReporting userType={constants.USER_TYPE} />
    </div>
  );
}
