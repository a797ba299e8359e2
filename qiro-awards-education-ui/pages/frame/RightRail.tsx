import './RightRail.css';
import { useAppSelector } from '#core/app/store.ts';
import { SearchBar } from '../search/SearchBar.tsx';
import { CallToActionLink, isOffered } from './CallToActionLink.tsx';

interface RightRailProps {
  /** Shows whom the participant can ask. */
  hasAdvisor: boolean;
}

/** Stands beside the page on a desktop, with the search, the saved articles and the advisor. */
export function RightRail(_props: RightRailProps) {
  const offer = useAppSelector(({ dashboard }) => dashboard?.rightCta);
  const hidesOffers = useAppSelector(({ companySettings }) => companySettings.hideCta);
  return (
    <aside className="grid-rightRail">
      <div className="rightRail__base">
        <SearchBar />
      </div>
      {offer && isOffered(offer) && !hidesOffers && <CallToActionLink offer={offer} place="right" />}
    </aside>
  );
}
