import './SearchHeader.css';
import { BackButton } from '#core/controls/BackButton.tsx';
import { PageTitle } from '#core/controls/PageTitle.tsx';

interface SearchHeaderProps {
  /** Missing where there are no results. */
  heading: string;
  isCompact: boolean;
}

/** Stays at the top of a phone. Scrolling makes it smaller, while the page keeps the room of the large one. */
export const SearchHeader = ({ heading, isCompact }: SearchHeaderProps) => (
  <>
    <header className={`searchHeader__base searchHeader__base--${isCompact ? 'compact' : 'full'}`}>
      <BackButton />
      {heading && <PageTitle className="searchHeader__headline">{heading}</PageTitle>}
    </header>
    <div className="searchHeader__room" data-heading={heading} />
  </>
);
