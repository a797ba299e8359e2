/*
 * Confirms that the form was saved and puts the focus on the heading that says so. From here the
 * participant either closes the host's window or dispatches showOrders. FormRoutes lets this page
 * through only for a placed order and sends anyone else to the finish step.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { closeHostModal } from '#core/phone/phone.ts';
import { showOrders } from '#core/placing/showOrders.ts';
import { useAppDispatch } from '#core/state.ts';
import { focusHeading } from '#core/steps/focusHeading.ts';
import { t } from '#core/texts/index.ts';
import styles from './Form.module.css';

/** The firm knows where the proceeds go. */
export function SaveSuccess() {
  const dispatch = useAppDispatch();
  // The picture has an empty alt because the heading already says the same to a screen reader.
  return (
    <div className={styles.outcome}>
      <img src={Icon.IconOk} alt="" width={80} height={80} />
      <Heading priority={1} ref={focusHeading}>
        {t('forms:header.save.success')}
      </Heading>
      <FixedFooter>
        <WizardButton onClick={() => closeHostModal()}>{t('button.done')}</WizardButton>
        <WizardButton primary onClick={() => dispatch(showOrders())}>
          {t('button.check.status')}
        </WizardButton>
      </FixedFooter>
    </div>
  );
}
