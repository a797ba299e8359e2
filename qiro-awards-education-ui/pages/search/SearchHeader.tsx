import './SearchHeader.css';
import { BackButton } from '#core/controls/BackButton.tsx';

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
      {heading && <h1 className="searchHeader__headline">{heading}</h1>}
    </header>
    <div className="searchHeader__room" data-heading={heading} />
  </>
);
