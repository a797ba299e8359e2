import './RightRail.css';
import { useOffer } from '#core/content/useOffer.ts';
import { CallToActionLink } from '#core/controls/CallToActionLink.tsx';
import { FAPortlet } from '../advisor/FAPortlet.tsx';
import { SavedAndRead } from '../lists/SavedAndRead.tsx';
import { SearchBar } from '../search/SearchBar.tsx';

interface RightRailProps {
  /** Shows whom the participant can ask. */
  hasAdvisor: boolean;
}

/** Stands beside the page on a desktop, with the search, the saved articles and the advisor. */
export function RightRail({ hasAdvisor }: RightRailProps) {
  const offer = useOffer('rightCta');
  return (
    <aside className="grid-rightRail">
      <div className="rightRail__base">
        {hasAdvisor && <FAPortlet isBoxed />}
        <SearchBar />
        <SavedAndRead />
      </div>
      {offer && <CallToActionLink offer={offer} place="right" />}
    </aside>
  );
}
