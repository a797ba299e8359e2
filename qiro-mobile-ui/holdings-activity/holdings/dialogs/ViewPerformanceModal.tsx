/*
 * Shows the stock price and then the target, maximum and minimum of a performance award. All these
 * figures come with potentialValue from the caller; only the company is requested, and of it only
 * the ticker is used. Until that request has settled there is a spinner, and after a failure an
 * error with a retry.
 */
import { Modal, RCurrency, Spinner, utils } from '@zek/responsive-common-ui';
import { FieldGrid } from '@zek/responsive-common-ui/records';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import type { PotentialValue } from '#core/holdings/holdingsResources.ts';
import { stockCurrency } from '#core/records/amounts.ts';
import { ScrollingModal } from '#core/records/ScrollingModal.tsx';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { potentials } from './potentialFields.ts';
import styles from './ViewPerformanceModal.module.css';

interface ViewPerformanceModalProps {
  potentialValue: PotentialValue;
  onClose: () => void;
}

/** The range of shares or cash that an award may bring, depending on the company's performance. */
export function ViewPerformanceModal({ potentialValue, onClose }: ViewPerformanceModalProps) {
  const context = useFieldContext();
  const { data: company, isLoading, error, reload } = useResource('COMPANY_SUMMARY');
  // Serves twice: as the visible title of the content, and as the accessible name of the error
  // dialog, which has no visible one.
  const title = t('holdings.view.performance.modal.title');

  // Checked before the error, so that a retry shows the spinner as soon as loading has begun
  // again.
  if (isLoading) return <Spinner data-testid="loading-spinner" />;
  // A failed company request hides the figures too, although they are at hand; reload asks again.
  if (error !== null) {
    return (
      <Modal show closeOnOutsideClick aria-label={title} onClose={onClose}>
        <ErrorSplashScreen handleOnRefresh={reload} style={{ height: '50vh' }} />
      </Modal>
    );
  }
  return (
    <ScrollingModal title={title} contentHeight="80vh" onClose={onClose}>
      <StockPrice
        ticker={company?.ticker}
        currency={stockCurrency(context)}
        quote={potentialValue.stockQuote}
      />
      {potentials.map(({ title: part, fields }) => (
        <section key={part} className={styles.part}>
          <h3 className={styles.header}>{t(part)}</h3>
          <FieldGrid fields={fields} record={potentialValue} context={context} />
        </section>
      ))}
      <p className={styles.paragraph}>{t('holdings.view.performance.modal.paragraph.1')}</p>
      <p className={styles.paragraph}>{t('holdings.view.performance.modal.paragraph.2')}</p>
    </ScrollingModal>
  );
}

interface StockPriceProps {
  /**
   * Undefined when there are no company data; the heading then begins with the text after it.
   */
  ticker: string | undefined;
  currency: string;
  quote: PotentialValue['stockQuote'];
}

/**
 * A price of 0 counts as missing and is drawn as a dash, while 52.4 becomes 52.40. The line with
 * the time of the update needs both date and time.
 */
function StockPrice({ ticker, currency, quote: { stockPrice, date, time } }: StockPriceProps) {
  return (
    <section className={styles.part}>
      <h3 className={styles.header}>
        {ticker} {t('holdings.view.performance.modal.stock.header.label.stock.price')}
        {currency}
      </h3>
      <RCurrency className={styles.price} value={stockPrice || '-'} fractional={2} />
      {date && time && (
        <div className={styles.updated}>
          {t('holdings.view.performance.modal.stock.label.updated')}
          {'\u00a0'}
          {utils.formatDateWithTimeZone(date, time)} {t('common.timezone.edt')}
        </div>
      )}
    </section>
  );
}
