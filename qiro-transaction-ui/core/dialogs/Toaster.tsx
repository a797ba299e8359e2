/*
 * Draws the toast held in the store, if there is one, as a status region with an icon chosen by
 * its type.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { useAppSelector } from '#core/app/store.ts';
import { t } from '#core/texts/index.ts';
import styles from './Toaster.module.css';

/** A message above the step. */
export function Toaster() {
  const toast = useAppSelector(({ toaster }) => toaster);
  const { orderRefNumber } = useAppSelector(({ order }) => order);
  // Stands below both selectors, because hooks must run in the same order on every render.
  if (!toast) return null;

  const { messageType, message } = toast;
  return (
    <div className={styles.box} role="status" data-type={messageType}>
      <img src={messageType === 'successBox' ? Icon.IconOk : Icon.IconWarn} alt="" data-qa="icoWarning" />
      <p>{t.code(message, message, { orderRefNumber })}</p>
    </div>
  );
}
