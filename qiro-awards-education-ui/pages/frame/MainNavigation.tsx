/*
 * Builds the links to the dashboard and the award types in one of two forms: tabs when a session
 * storage entry marks the client website, a labelled list otherwise. Both get their targets from
 * routeOf, which picks a sub-category by what is still unread. The active entry follows from the
 * id in the route.
 */
import './MainNavigation.css';
import { classes } from '@zek/responsive-common-ui/classes';
import { readStorage } from '@zek/responsive-common-ui/host';
import { useParams } from 'react-router';
import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import { type ListedAwardType, selectAwardTypes } from '#core/content/listedArticles.ts';
import { TabControl } from '#core/controls/TabControl.tsx';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';

/** Inside the firm's client website, the portal has tabs as everything there. */
const isInClientWebsite = Boolean(readStorage('IS_OPENED_IN_VTL', 'session'));

/** An award type opens at the sub-category in which there is something to read. */
function routeOf({ id, subCategories, allArticles }: ListedAwardType): string {
  // If the first two articles are read and the third is not, the third decides. Once all are read
  // it is the first again, and with no articles there is none, which the optional access below
  // allows for.
  const next = allArticles.find(({ readAt }) => readAt === null) ?? allArticles[0];
  return routes.awardType(id, subCategories.length > 0 ? next?.subCategoryId : undefined);
}

/** Leads to the dashboard and to each award type, on a desktop page. */
export function MainNavigation() {
  // The dashboard's route has no id, and the empty default marks its entry as the active one.
  const { id = '' } = useParams();
  const awardTypes = useAppSelector(selectAwardTypes);
  const navLabel = useAppSelector(({ dashboard }) => dashboard?.navLabel);
  const name = useAppSelector(({ dashboard }) => dashboard?.name ?? '');

  // The flag is read once, when the module loads, so the form does not change while the portal
  // runs.
  if (isInClientWebsite) {
    // A tab's name is its route, and the label is what it shows.
    const tabs = [{ name: routes.dashboard, label: name }].concat(
      awardTypes.map((awardType) => ({ name: routeOf(awardType), label: awardType.name })),
    );
    return (
      <nav className="vtlNavigation__base">
        <TabControl tabs={tabs} selected={id ? routes.awardType(id) : routes.dashboard} />
        <div className="vtlNavigation__logoContainer" />
      </nav>
    );
  }
  return (
    <nav className="mainNavigation__base" aria-label={navLabel}>
      <div className="mainNavigation__labelText" data-unique="lbl_mainnavlabel">
        {navLabel}
      </div>
      <ul className="mainNavigation__list">
        <Item name={name} route={routes.dashboard} mark="dashboard" isActive={id === ''} />
        {awardTypes.map((awardType) => (
          <Item
            key={awardType.id}
            name={awardType.name}
            route={routeOf(awardType)}
            mark={awardType.name}
            isActive={id === awardType.id}
          />
        ))}
      </ul>
    </nav>
  );
}

interface ItemProps {
  name: string;
  /**
   * The path without the leading hash, which Item adds.
   */
  route: string;
  /** The end of the test mark. */
  mark: string;
  /**
   * Decided by the award type's id alone, so the entry stays active on pages of its
   * sub-categories.
   */
  isActive: boolean;
}

/**
 * The href does the navigating, and the click handler just reports. The mark loses its spaces and
 * capitals, so Stock Options gives lnk_mainnavstockoptions.
 */
const Item = ({ name, route, mark, isActive }: ItemProps) => (
  <li className="mainNavigation__item">
    <a
      className={classes('mainNavigation__link', isActive && 'mainNavigation__link--active')}
      href={`#${route}`}
      data-unique={`lnk_mainnav${mark.replace(/\s/g, '').toLowerCase()}`}
      aria-current={isActive ? 'page' : undefined}
      onClick={(event) => reportClick({ eventName: 'View now', id: targetOf(event).id, subCategory1: name })}
    >
      {name}
    </a>
  </li>
);
