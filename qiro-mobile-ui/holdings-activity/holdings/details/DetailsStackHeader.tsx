import { type DateArray, RDate } from '@zek/responsive-common-ui';
import { maskEncrypted } from '#core/general/maskEncrypted.ts';
import { Picture } from '#core/general/Picture.ts';
import styles from './DetailsStackHeader.module.css';

interface DetailsStackHeaderProps {
  title: string;
  date?: DateArray | null;
  identifier?: { label: string; value: string };
  handleOnClick: () => void;
}

/** Says which record a details page shows, and leads back to its listing. */
export function DetailsStackHeader({ title, date, identifier, handleOnClick }: DetailsStackHeaderProps) {
  return (
    <div className={styles.header}>
      <button
        type="button"
        className={styles.back}
        data-testid="details-stack-header-handler"
        data-touch-area
        onClick={handleOnClick}
      >
        <img src={Picture.ArrowLeft} alt="arrow left" />
      </button>
      <div className={styles.text}>
        <div className={styles.title}>
          {title}
          {identifier && <RDate className={styles.date} value={date} notAvailableLabel="" />}
        </div>
        {identifier && (
          <div className={styles.identifier}>
            <span className={styles.label}>{identifier.label}: </span>
            <span>{maskEncrypted(identifier.value)}</span>
          </div>
        )}
      </div>
    </div>
  );
}
