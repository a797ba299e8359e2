/*
 * Walks through the notices an order raises and resolves to true only if each one is answered with
 * 'submit'. The third-party notice opens its own dialog with a table of lots, while the others are
 * built from a table of messages. The dialogs are awaited in turn, so two are never open at once
 * from here.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { ask } from '#core/dialogs/dialog.ts';
import type { MessageProps } from '#core/dialogs/Message.tsx';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { resources } from '#core/offer/resources.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { reportNotice } from '#core/phone/analytics.ts';
import { partsOfSharesMessage } from '#core/placing/confirmPartsOfShares.tsx';
import { type Notice, noticesFor } from '#core/selection/notices.ts';
import type { Selection } from '#core/selection/selection.ts';
import { selectSelection } from '#core/selection/selectSelection.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import styles from './confirmNotices.module.css';
import { ThirdPartyTransfer } from './ThirdPartyTransfer.tsx';

/** Shows what an order raises, one notice after the other, and says whether the participant agreed to all. */
export const confirmNotices = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  // The state is read once, before the first dialog, so all notices describe the same order and
  // selection even though time passes between them.
  const state = getState();
  const selection = selectSelection(state);
  const ticker = resources.select(state, 'PARTICIPANT_SUMMARY').data?.ticker ?? '';
  for (const notice of noticesFor(selectOrder(state), selection)) {
    const answer = await dispatch(
      notice === 'thirdParty' ? askForTransfer(selection) : showMessage(MESSAGES[notice](selection, ticker)),
    );
    // Any other answer, undefined included, ends the walk. If the second of three notices is
    // cancelled, the third is not shown.
    if (answer !== 'submit') return false;
  }
  // An order without notices gets here directly, with no dialog.
  return true;
};

/**
 * The notice is reported as soon as this is called; the dialog opens when the returned thunk is
 * dispatched.
 */
function askForTransfer({ lots }: Selection): AppThunk<Promise<string | undefined>> {
  // Only picked lots whose flag is exactly true are listed, so a missing flag leaves a lot out.
  const transferred = lots.filter(
    ({ isSelected, row }) => isSelected && row.shareThirdPartyTransferEnabled === true,
  );
  reportNotice(t('thirdPartyTransfer.title'));
  return ask({ content: <ThirdPartyTransfer lots={transferred} />, hasCloseButton: true });
}

const alert = (text: string) => (
  <div className={styles.alert}>
    <img src={Icon.IconWarn} alt="alert" />
    <div>{text}</div>
  </div>
);

/**
 * The type demands an entry for each notice but 'thirdParty', so a new kind of notice fails the
 * type check until it has a message. The entries are functions, so texts are looked up when a
 * notice is shown, not when the module loads. Those without a cancel label just inform.
 */
const MESSAGES: Readonly<
  Record<Exclude<Notice, 'thirdParty'>, (selection: Selection, ticker: string) => MessageProps>
> = {
  blockTrade: () => ({
    title: t('common.special.handling'),
    content: alert(t('detailsView2.blockTrade.validation.notification')),
    submit: t('button.ok'),
    cancel: t('button.cancel'),
  }),
  aboveMaximum: () => ({
    title: t('common.special.handling'),
    content: alert(t('detailsView2.maxShares.validation.msg')),
    submit: t('button.ok'),
  }),
  // The limits fill placeholders 0 and 1: with 10 and 500, the text names 10 first. A missing
  // reply or limit leaves its place empty instead of printing "undefined".
  belowMinimum({ reply }) {
    const { minShares = '', maxShares = '' } = reply ?? {};
    return {
      title: t('button.detailsViewStep2.errormodel.adjust.common.title'),
      content: alert(t('detailsView2.minMaxShares.validation.msg', { 0: minShares, 1: maxShares })),
      submit: t('button.ok'),
    };
  },
  partsOfShares: ({ total }) => partsOfSharesMessage(total),
  disqualifyingDisposition: () => ({
    title: t('button.detailsViewStep2.errormodel.title'),
    content: t('transaction.sellshares.hasdisposition.notification'),
    submit: t('button.ok'),
    cancel: t('button.cancel'),
  }),
  cashExercise: () => ({
    title: t('common.reminder'),
    content: t('detailsView.esopShare.notification'),
    submit: t('button.ok'),
    cancel: t('button.cancel'),
  }),
  // The ticker is an empty string when the participant summary has not been loaded.
  exchangeClosed: (_, ticker) => ({
    title: t('common.exchange.closed'),
    content: t('orderentry.orderaftermarket', { 0: ticker }),
    submit: t('button.ok'),
    cancel: t('button.cancel'),
  }),
};
