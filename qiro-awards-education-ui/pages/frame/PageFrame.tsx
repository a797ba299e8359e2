import './frame.css';
import { Outlet } from 'react-router';
import { useAppSelector } from '#core/app/store.ts';
import { portalErrors } from '#core/errors/portalError.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone, line } from '#line';
import { DisclosuresLink } from './DisclosuresLink.tsx';
import { PageHeader } from './PageHeader.tsx';
import { usePageKind } from './pageKind.ts';
import { RightRail } from './RightRail.tsx';

/** What stands around every page, from the portal's start on. */
export function PageFrame() {
  const t = useTexts();
  const error = useAppSelector((state) => state.error);
  const isLoaded = useAppSelector(({ dashboard }) => dashboard !== null);
  const hidesPage = error !== null && portalErrors[error].hidesPage;

  return (
    <div data-version={line.marksWholePortal ? line.version : undefined}>
      {!isLoaded && !error && <p>…</p>}
      {isLoaded && !hidesPage && <FramedPage />}
      {error && <p role="alert">{t(error) || t('error.default')}</p>}
    </div>
  );
}

function FramedPage() {
  const kind = usePageKind();
  return (
    <div data-version={line.marksWholePortal ? undefined : line.version}>
      {(kind === 'dashboard' || !isPhone) && <PageHeader kind={kind} />}
      <div className="grid-main">
        <div className="grid-mainWrapper">
          <main className="grid-content">
            <Outlet />
          </main>
          {!isPhone && kind !== 'article' && <RightRail hasAdvisor={kind === 'awardType'} />}
        </div>
        {isPhone && <DisclosuresLink />}
      </div>
    </div>
  );
}
