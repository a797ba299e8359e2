import { Modal } from '@zek/responsive-common-ui';
import { tellPhone } from '#core/general/phone.ts';
import { useTexts } from '#core/texts/index.ts';
import styles from './DisclosuresModal.module.css';
import { FIRM_PAGE_LINK } from './firmPage.ts';

export type DisclosureType = 'ACTIVITY' | 'HOLDINGS';

const blocksOf = {
  ACTIVITY: ['block1', 'block2'],
  HOLDINGS: ['block1', 'block2', 'block3', 'block4', 'block5'],
} as const satisfies Record<DisclosureType, readonly string[]>;

interface DisclosuresModalProps {
  handleCloseModal: () => void;
  disclosureType: DisclosureType;
}

/** The legal texts about the values that a list shows. */
export function DisclosuresModal({ handleCloseModal, disclosureType }: DisclosuresModalProps) {
  const t = useTexts();
  return (
    <Modal
      show
      onClose={handleCloseModal}
      closeOnOutsideClick
      title={t('holdings.disclosure.modal.title')}
      styleModal={{ display: 'flex', flexDirection: 'column', height: 'calc(100vh - 40px)', padding: 0 }}
      styleHeader={{ margin: '32px 16px 0', paddingBottom: 16 }}
    >
      <div className={styles.body}>
        {blocksOf[disclosureType].map((block) => (
          <p key={block}>
            {block === 'block4' ? <BrokerageAccounts /> : t(`holdings.disclosure.modal.content.${block}`)}
          </p>
        ))}
      </div>
    </Modal>
  );
}

function BrokerageAccounts() {
  const t = useTexts();
  return (
    <>
      {t('holdings.disclosure.modal.content.block4.part1')}
      <button type="button" className={styles.link} onClick={openFirmPage}>
        {t('holdings.disclosure.modal.content.block4.link')}
      </button>
      {t('holdings.disclosure.modal.content.block4.part2')}
    </>
  );
}

/** The phone app opens the page in the phone's browser, so that this page stays where it is. */
const openFirmPage = () => tellPhone('url', { url: FIRM_PAGE_LINK, external_browser: true });
