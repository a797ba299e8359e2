import './page.css';
import { StatusRegion } from '@zek/responsive-common-ui/status';
import { Typeface } from '@zek/responsive-common-ui/typeface';
import { CatReporting, constants } from '../cat/index.ts';
import { t } from '../cat/texts.ts';
import { line } from '../line.ts';

/** The page that the phone app opens when regulatory reporting lacks the participant's identity data. */
export function SpeedbumpsApp() {
  return (
    <div data-version={line.version}>
      <Typeface />
      <StatusRegion
        loading={t('status.loading')}
        loaded={t('status.loaded')}
        corrected={t('status.corrected')}
      />
      <CatReporting userType={constants.USER_TYPE} />
    </div>
  );
}
