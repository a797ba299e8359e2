/*
 * Draws a back button beside a title, which a date and an identifier may complete. The identifier
 * decides about both: without it only the title is shown, as on a details page that has found no
 * record.
 */
import { type DateArray, RDate } from '@zek/responsive-common-ui';
import type { Id } from '@zek/responsive-common-ui/resources';
import { maskEncrypted } from '#core/records/maskEncrypted.ts';
import { BackButton } from '#core/titles/BackButton.tsx';
import { ScreenTitle } from '#core/titles/ScreenTitle.tsx';
import styles from './DetailsStackHeader.module.css';

interface DetailsStackHeaderProps {
  title: string;
  /**
   * Has an effect only together with an identifier; a date passed alone is not drawn.
   */
  date?: DateArray | null;
  /**
   * The value is shown through maskEncrypted, the label as given.
   */
  identifier?: { label: string; value: Id };
  handleOnClick: () => void;
}

/** Says which record a details page shows, and leads back to its listing. */
export function DetailsStackHeader({ title, date, identifier, handleOnClick }: DetailsStackHeaderProps) {
  return (
    <div className={styles.header}>
      <BackButton data-testid="details-stack-header-handler" onClick={handleOnClick} />
      <div className={styles.text}>
        <ScreenTitle className={styles.title}>
          {title}
          {identifier && <RDate className={styles.date} value={date} notAvailableLabel="" />}
        </ScreenTitle>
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
