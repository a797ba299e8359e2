import { formatDateToLocale } from '@zek/responsive-common-ui/format';
import { type Failure, fail } from '#core/dialogs/failure.ts';
import type { MessageProps } from '#core/dialogs/Message.tsx';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { answered } from '#core/order/answers.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { readRequest } from '#core/requests/client.ts';
import { SERVICE_PREFIX } from '#core/requests/services.ts';
import type { Selection } from '#core/selection/selection.ts';
import { selectSelection } from '#core/selection/selectSelection.ts';
import { type AppThunk, keepOfOrder } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { hasFigures } from './figure.ts';
import { filledText } from './filledText.ts';
import { pricedOrder, reviewRequest } from './reviewRequest.ts';
import { selectPhoneNumber } from './selectPhoneNumber.ts';
import { readTaxRate, TAX_RATE_NAMES } from './taxRates.ts';
import { type NamedText, readWorksheet, WIRE_FORM_MISSING, type Worksheet } from './worksheet.ts';

/**
 * Has the order priced. It ends with false where the order cannot be placed as it is: the participant, who was told
 * why, goes back to the details. Once `signal` is aborted, nobody waits for the prices any more.
 */
export const requestWorksheet =
  (signal: AbortSignal): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const order = selectOrder(getState());
    const selection = selectSelection(getState());
    if (order.isCash) return true;

    const data = reviewRequest(order, selection, selectPhoneNumber(getState()));
    // Nothing can be placed by the prices of before.
    dispatch(keepOfOrder({ worksheet: null, attestInfo: null }));
    let worksheet: Worksheet;
    try {
      const reply = await readRequest({
        method: 'POST',
        url: `${SERVICE_PREFIX.transaction}/transaction/review-transactions`,
        data,
      });
      worksheet = readWorksheet(reply.data, selection.kind);
    } catch {
      if (!signal.aborted) dispatch(fail(NOT_PRICED));
      return true;
    }
    if (signal.aborted) return true;

    const objection = objectionTo(worksheet, selection);
    if (objection) {
      await dispatch(showMessage({ ...objection, hasCross: false }));
      return false;
    }
    if (!hasFigures(worksheet)) {
      dispatch(fail(NOT_PRICED));
      return true;
    }
    dispatch(keepOfOrder({ worksheet, pricedAs: pricedOrder(order, selection) }));
    // Keeps the rates by which the order was priced: each further request has to name them.
    if (worksheet.taxRatesEnabled && !order.federalTaxRate && !order.stateTaxRate) {
      for (const name of TAX_RATE_NAMES) {
        const { rate } = readTaxRate(worksheet, name);
        if (rate !== undefined) dispatch(answered(name, rate));
      }
    }
    return true;
  };

const NOT_PRICED: Failure = { message: 'transaction.api.service.unavailable', path: '/review' };

/** Why an order cannot be placed as it was priced; null where nothing speaks against it. */
function objectionTo({ reviewAttributes, trades }: Worksheet, selection: Selection): MessageProps | null {
  const reason = reviewAttributes.find(({ name }) => name !== WIRE_FORM_MISSING);
  if (!trades.some(({ lotKeys }) => lotKeys))
    return {
      title: t('order.summary.order.entry.notification.title'),
      content: reason
        ? noticeText(reason, line.namesGrantsByDate ? subjectOf(reason, selection) : reason.values.join(', '))
        : t('transaction.api.service.unavailable'),
      submit: t('button.goback'),
    };
  if (!reason) return null;
  return {
    title: t('common.negative.proceeds'),
    content: noticeText(reason, subjectOf(reason, selection), ''),
    submit: t('button.ok'),
  };
}

/** A message of the service with its subject, or with several values where it has a place for each. */
const noticeText = ({ name, values }: NamedText, subject: string, fallback?: string): string =>
  filledText(name, t.code(name).includes('{1}') ? values : [subject], fallback);

/** What a message of the service is about: the dates of the picked lots that it names, or a figure such as a price. */
const subjectOf = ({ values }: NamedText, { lots }: Selection): string =>
  lots
    .filter(({ isSelected, number }) => isSelected && values.some((value) => value.trim() === number))
    .map(({ date }) => formatDateToLocale(date, 'en'))
    .join(', ') || values.join(', ');
