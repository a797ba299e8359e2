/*
 * Draws the row that ends a list and, while the parent's flag is set, the dialog with the legal
 * texts. A tap only calls the parent's handler, so nothing opens until the parent sets the flag.
 */
import { IconButton } from '@zek/responsive-common-ui';
import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { loadScreen } from '#core/errors/loadScreen.tsx';
import { t } from '#core/texts/index.ts';
import type { DisclosureType } from './DisclosuresModal.tsx';
import styles from './DisclosuresRow.module.css';

/**
 * The dynamic import keeps the dialog's code out of this module; the import of `DisclosureType` is
 * erased on compiling and does not pull it back in.
 */
const DisclosuresModal = loadScreen(async () => (await import('./DisclosuresModal.tsx')).DisclosuresModal);
/**
 * Stands outside the component so that the hook receives the same array on each render.
 */
const laterParts = [DisclosuresModal];

interface DisclosuresRowProps {
  showDisclosuresModal: boolean;
  handleDisclosuresRowClick: () => void;
  handleCloseDisclosuresModal: () => void;
  disclosureType?: DisclosureType;
}

/** The end of a list: the way to the legal texts about its values. The listing holds whether they are open. */
export function DisclosuresRow({
  showDisclosuresModal,
  handleDisclosuresRowClick,
  handleCloseDisclosuresModal,
  disclosureType = 'HOLDINGS',
}: DisclosuresRowProps) {
  useLoadAhead(laterParts);
  return (
    <div className={styles.row} data-testid="awards-disclosures-row">
      <IconButton
        className={styles.text}
        data-testid="awards-disclosures-text"
        onClick={handleDisclosuresRowClick}
      >
        {t('holdings.disclosure.link')}
      </IconButton>
      {showDisclosuresModal && (
        <DisclosuresModal handleCloseModal={handleCloseDisclosuresModal} disclosureType={disclosureType} />
      )}
    </div>
  );
}
