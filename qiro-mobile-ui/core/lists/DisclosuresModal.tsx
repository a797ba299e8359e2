/*
 * Shows the legal paragraphs in a scrolling dialog: two for either type, and three more for
 * HOLDINGS. The dialog keeps no open state of its own. Closing it only calls `handleCloseModal`,
 * so the parent has to stop rendering it. The link in the fourth paragraph sends a message to the
 * phone instead of navigating.
 */
import { Modal } from '@zek/responsive-common-ui';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { TextLink } from '@zek/responsive-common-ui/text-link';
import { tellPhone } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';
import styles from './DisclosuresModal.module.css';
import { FIRM_PAGE_LINK } from './firmPage.ts';

export type DisclosureType = 'ACTIVITY' | 'HOLDINGS';

/**
 * These keys also serve as React keys in the loop below, so each may stand here only once.
 */
const firstBlocks = [
  'holdings.disclosure.modal.content.block1',
  'holdings.disclosure.modal.content.block2',
] as const;

interface DisclosuresModalProps {
  handleCloseModal: () => void;
  disclosureType: DisclosureType;
}

/** The legal texts about the values that a list shows. */
export function DisclosuresModal({ handleCloseModal, disclosureType }: DisclosuresModalProps) {
  return (
    <Modal
      show
      onClose={handleCloseModal}
      closeOnOutsideClick
      title={t('holdings.disclosure.modal.title')}
      styleModal={{ display: 'flex', flexDirection: 'column', height: 'calc(100vh - 40px)', padding: 0 }}
      styleHeader={{ margin: '32px 16px 0', paddingBottom: 16 }}
    >
      <ScrollArea aria-label={t('holdings.disclosure.modal.title')} className={styles.body}>
        {firstBlocks.map((block) => (
          <p key={block}>{t(block)}</p>
        ))}
        {disclosureType === 'HOLDINGS' && (
          <>
            <p>{t('holdings.disclosure.modal.content.block3')}</p>
            <p>
              <BrokerageAccounts />
            </p>
            <p>{t('holdings.disclosure.modal.content.block5')}</p>
          </>
        )}
      </ScrollArea>
    </Modal>
  );
}

/**
 * The sentence is split into three texts so that the link can sit inside it. The caller supplies
 * the paragraph, which is why this returns a fragment.
 */
function BrokerageAccounts() {
  return (
    <>
      {t('holdings.disclosure.modal.content.block4.part1')}
      <TextLink onClick={openFirmPage}>{t('holdings.disclosure.modal.content.block4.link')}</TextLink>
      {t('holdings.disclosure.modal.content.block4.part2')}
    </>
  );
}

/** The phone app opens the page in the phone's browser, so that this page stays where it is. */
const openFirmPage = () => tellPhone('url', { url: FIRM_PAGE_LINK, external_browser: true });
