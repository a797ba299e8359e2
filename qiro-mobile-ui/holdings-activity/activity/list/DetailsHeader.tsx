import { BackTitle } from '#core/titles/BackTitle.tsx';
import styles from './DetailsHeader.module.css';

interface DetailsHeaderProps {
  label: string;
  /** Given by the panel that the header stands on. */
  handleOnClick?: () => void;
}

/** The title of a panel, which is also the way back. */
export function DetailsHeader({ label, handleOnClick }: DetailsHeaderProps) {
  return (
    <div className={styles.header} data-testid="details-header">
      <BackTitle data-testid="header-backbutton" onClick={handleOnClick}>
        {label}
      </BackTitle>
    </div>
  );
}
