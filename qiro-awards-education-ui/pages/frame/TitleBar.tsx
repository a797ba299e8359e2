/*
 * Builds the title bar from the award type in the address, or from the dashboard where the address
 * names none. Title, count of new articles, reading progress and tour all follow that one choice.
 * The tour button only dispatches to the store, and the information link takes its address from
 * the texts of the portal.
 */
import './TitleBar.css';
import { readStorage } from '@zek/responsive-common-ui/host';
import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import { useLocation, useParams } from 'react-router';
import type { ListedArticle } from '#core/content/article.ts';
import { selectAwardTypes, selectNewArticles } from '#core/content/listedArticles.ts';
import { LabelButton } from '#core/controls/LabelButton.tsx';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { showQuickTour } from '#core/quick-tour/quickTour.ts';
import { routes } from '#core/routes.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { line } from '#line';
import { readingProgress } from '../progress/readingProgress.ts';
import type { PageKind } from './pageKinds.ts';

/** Names the page on a desktop, with its new articles and the participant's progress. */
export function TitleBar({ kind }: { kind: PageKind }) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const { id } = useParams();
  const { pathname } = useLocation();
  const dashboard = useAppSelector((state) => state.dashboard);
  // Undefined on the dashboard and on the page of the progress, as their addresses carry no id.
  // The fallbacks below rest on that.
  const awardType = useAppSelector(selectAwardTypes).find((each) => each.id === id);
  const newOfDashboard = useAppSelector(selectNewArticles).length;
  const newOfAwardType = awardType?.allArticles.filter(({ flag }) => flag === 'new').length ?? 0;
  // The dashboard counts the new articles of the whole portal, an award type only its own. The
  // page of the progress has neither, gets 0 and so shows no label.
  const newOnes = kind === 'dashboard' ? newOfDashboard : newOfAwardType;
  const title = awardType?.name ?? dashboard?.name ?? '';
  // An award type decides for itself, even where the dashboard says otherwise. A flag that is
  // missing counts as not disabled, so the tour is offered.
  const hasTour = !(awardType ? awardType.disabledQuicktour : dashboard?.disableQuicktour);

  return (
    <div className="titleBar__base">
      <div className="titleBar__section">
        <PageTitle key={pathname} className="titleBar__title">
          {title}
        </PageTitle>
        {newOnes > 0 && (
          <LabelButton label={t('global.new.label', newOnes)} linkTo={routes.list('new', awardType?.id)} />
        )}
        {awardType && <Progress articles={awardType.allArticles} />}
        <PageInformation />
      </div>
      {hasTour && (
        <button
          type="button"
          className="titleBar__link link__base"
          data-unique={`lnk_Quicktour${awardType?.id ?? ''}`}
          // The page of the progress has no tour: what is asked for there would open on the next page.
          onClick={() => kind !== 'progress' && dispatch(showQuickTour(null))}
        >
          {t('titlebar.quicktour.label', title)}
        </button>
      )}
    </div>
  );
}

function Progress({ articles }: { articles: readonly ListedArticle[] }) {
  const t = useTexts();
  // With 3 of 11 articles read, the text gets 3, 11 and 27, in this order.
  const { read, total, percentage } = readingProgress(articles);
  return (
    <div className="titleBar__progress">
      {t('titlebar.progress.label')}:
      <span className="titleBar__progressDetails"> {t('titlebar.progress', read, total, percentage)} </span>
    </div>
  );
}

/** Opens a document about the kind of education that the participant is in. */
function PageInformation() {
  const t = useTexts();
  // Read from the storage of the session at each render. Any other value, or none, leads to the
  // document about awards.
  const isWellness = readStorage('qirostaging-context', 'session') === 'financialwellness';
  // The address is itself a text of the portal, so it can be missing or unfit for a link; it is
  // checked before it becomes the href.
  const address = t(
    isWellness ? 'titlebar.pageinfo.financialwellnesslink' : 'titlebar.pageinfo.awardseducationlink',
  );
  return (
    <a
      className="titleBar__link"
      // An empty address would lead to this very page.
      href={safeAddress(address) || undefined}
      target="_blank"
      rel={line.isOnlyForPhones ? 'noreferrer' : 'noopener'}
    >
      {t('titlebar.pageinfo.label')}
    </a>
  );
}
