/*
 * Shows the page ahead of the wizard, and leaves it by messages to the phone app instead of by a
 * route of its own. Landing joins three resources into one record: while it loads there is just
 * the loader, after a failure a way to reload, and otherwise Welcome within the analytics wrapper.
 * Closures are worked out from the same settings as the company request; their notices stand above
 * the failure as well as above Welcome, and they disable the way in.
 */
import { Analytics } from '@zek/adobe-analytics';
import { BANNER_CONSTANTS, PersistentBanner } from '@zek/responsive-common-ui/banner';
import { joinRecords } from '@zek/responsive-common-ui/resources';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { useClosures } from '#core/offer/closures.ts';
import { landingSettings } from '#core/offer/companySettings.ts';
import { useResource } from '#core/offer/resources.ts';
import { clickAnalytics, postHostAnalytics } from '#core/phone/analytics.ts';
import { closeHostModal, HOST_ROUTES, tellPhone } from '#core/phone/phone.ts';
import { companyLogo } from '#core/requests/services.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { ClosureNotices } from '../home/ClosureNotices.tsx';
import styles from './Landing.module.css';
import { pictures } from './pictures.ts';

/**
 * Kept outside the component, so the notices get the same object on each render.
 */
const NOTICE_STYLE = { marginBottom: 0, padding: '12px 12px 12px 16px' };

/** The page before the wizard: what it is for, and the way in. */
export default function Landing() {
  // One value goes to both the company request and the closures, so the two work from the same
  // settings.
  const settings = landingSettings();
  const participant = useResource('PARTICIPANT_SUMMARY');
  const wTaxForm = useResource('W_TAX_FORM');
  const data = joinRecords(participant, wTaxForm, useResource('COMPANY_SETTINGS', settings));
  // This hook has to stay above the return for loading, or the number of hooks would change
  // between renders.
  const closures = useClosures(settings);

  if (data.isLoading) return <FullScreenLoader />;
  return (
    <>
      <ClosureNotices closures={closures} style={NOTICE_STYLE} />
      {data.hasFailed ? (
        <LoadFailure onRefresh={data.reload} />
      ) : (
        <Analytics analyticsHandler={postHostAnalytics} useWrapperElement>
          <Welcome ticker={participant.data?.ticker ?? ''} isClosed={closures.isClosed} />
        </Analytics>
      )}
    </>
  );
}

/**
 * The first entry of each pair is a key of the pictures, the React key and the alternative text at
 * once, so it has to be unique. The constant type lets the lookups by name and by text be checked.
 */
const STATEMENTS = [
  ['credit', 'landing.step1'],
  ['transactions', 'landing.step2'],
  ['equities', 'landing.step3'],
] as const;

/**
 * The ticker serves as company name and picks the logo. A closure disables the button alone: the
 * logo still leads back to the dashboard.
 */
const Welcome = ({ ticker, isClosed }: { ticker: string; isClosed: boolean }) => (
  <>
    <PersistentBanner
      appName={BANNER_CONSTANTS.APP_NAMES.TRANSACTION}
      className="persistent-banner"
      logoUrl={companyLogo(ticker)}
      companyName={ticker}
      onLogoClick={() => closeHostModal(HOST_ROUTES.DASHBOARD)}
    />
    {/* Says which build it is, as "data-version" does in the wizard. */}
    <div className={styles.page} {...{ version: line.version }}>
      <Heading priority={1} className={styles.title}>
        {t('landing.title')}
      </Heading>
      <Heading priority={4} className={styles.description}>
        {t('landing.description')}
      </Heading>
      {STATEMENTS.map(([name, text]) => (
        <div key={name} className={styles.statement}>
          <img src={pictures[name]} alt={name} />
          <div>{t(text)}</div>
        </div>
      ))}
      <FixedFooter>
        <WizardButton
          primary
          disabled={isClosed}
          {...clickAnalytics(t('landing.button'))}
          onClick={() => tellPhone('openModal', HOST_ROUTES.PREFERENCES)}
        >
          {t('landing.button')}
        </WizardButton>
      </FixedFooter>
    </div>
  </>
);
