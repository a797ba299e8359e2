/*
 * Shows one message above a step and has it announced. A toast in the store comes first; without
 * one, an open order brings its own notice, which depends on whether it is closed. With neither,
 * nothing is rendered.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { say } from '@zek/responsive-common-ui/status';
import { useEffect } from 'react';
import type { Toast } from '#core/dialogs/toaster.ts';
import type { OpenOrder } from '#core/offer/openOrder.ts';
import { selectOpenOrder } from '#core/order/selectOrder.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import styles from './Toaster.module.css';

/** A message above the step. */
export function Toaster() {
  const openOrder = useAppSelector(selectOpenOrder);
  const toast = useAppSelector(({ toaster }) => toaster) ?? (openOrder && noticeOf(openOrder));
  const { orderRefNumber } = useAppSelector(({ order }) => order);
  const text = toast ? t.code(toast.message, toast.message, { orderRefNumber }) : '';
  // Stands before the early return because hooks must run on every render. An empty text is not
  // announced, and an unchanged one not again.
  useEffect(() => {
    if (text) say(text);
  }, [text]);
  if (!toast) return null;

  const { messageType } = toast;
  return (
    <div className={styles.box} data-type={messageType}>
      <img src={messageType === 'successBox' ? Icon.IconOk : Icon.IconWarn} alt="" data-qa="icoWarning" />
      <p>{text}</p>
    </div>
  );
}

/** What there is to know of an order that is changed. */
const noticeOf = ({ isClosed }: OpenOrder): Toast => ({
  messageType: 'warningBox',
  message: isClosed ? 'common.order.not.modifiable' : 'common.modify.warningMsg',
});
