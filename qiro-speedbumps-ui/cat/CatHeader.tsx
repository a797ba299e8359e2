import styles from './CatHeader.module.css';
import { CloseButton } from './CloseButton.tsx';
import { ScreenTitle } from './ScreenTitle.tsx';

export interface CatHeaderProps {
  title: string;
  handleClose: () => void;
  /** Only retail-plus users can close the flow from its header. */
  isRetailPlusUser: boolean;
}

/** The title of a screen. */
export function CatHeader({ title, handleClose, isRetailPlusUser }: CatHeaderProps) {
  return (
    <header className={styles.header}>
      <div className={styles.row}>
        <ScreenTitle className={styles.title}>{title}</ScreenTitle>
        {isRetailPlusUser && <CloseButton onClick={handleClose} dataTestId="btn-x-close" />}
      </div>
    </header>
  );
}
