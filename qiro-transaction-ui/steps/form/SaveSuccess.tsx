import { Icon } from '@zek/responsive-common-ui/icon';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { closeHostModal, HOST_ROUTES } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';
import styles from './Form.module.css';

/** The firm knows where the proceeds go. */
export const SaveSuccess = () => (
  <div className={styles.outcome}>
    <img src={Icon.IconOk} alt="" width={80} height={80} />
    <Heading priority={1}>{t('forms:header.save.success')}</Heading>
    <FixedFooter>
      <WizardButton onClick={() => closeHostModal()}>{t('button.done')}</WizardButton>
      <WizardButton primary onClick={() => closeHostModal(HOST_ROUTES.ORDERS)}>
        {t('button.check.status')}
      </WizardButton>
    </FixedFooter>
  </div>
);
