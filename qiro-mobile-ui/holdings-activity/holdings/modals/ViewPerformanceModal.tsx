/*
 * Draws a dialog for one potential value: the stock price first, then a section for each group in
 * `potentials`, then two closing paragraphs. The figures arrive ready in the `potentialValue`
 * prop, while the company summary is fetched here and supplies nothing but the ticker in the price
 * heading. The whole dialog still waits for that fetch, so a failure replaces it with an error
 * screen whose refresh repeats the fetch.
 */
import { Modal, RCurrency, Spinner, utils } from '@zek/responsive-common-ui';
import { FieldGrid } from '@zek/responsive-common-ui/records';
import { ErrorSplashScreen } from '../../../core/errors/ErrorSplashScreen.tsx';
import type { PotentialValue } from '../../../core/requests/replies/index.ts';
import { useAppSelector } from '../../../core/store/mobileStore.ts';
import { useFreshResource } from '../../../core/store/useFreshResource.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { ScrollingModal } from '../../records/ScrollingModal.tsx';
import { useFieldContext } from '../../records/useFieldContext.ts';
import { potentials } from './potentialFields.ts';
import styles from './ViewPerformanceModal.module.css';

interface ViewPerformanceModalProps {
  potentialValue: PotentialValue;
  onClose: () => void;
}

/** The range of shares or cash that an award may bring, depending on the company's performance. */
export function ViewPerformanceModal({ potentialValue, onClose }: ViewPerformanceModalProps) {
  const t = useTexts();
  const context = useFieldContext();
  const [{ isLoading, error, data: company }, reload] = useFreshResource('COMPANY_SUMMARY');
  const title = t('holdings.view.performance.modal.title');

  if (isLoading) return <Spinner data-testid="loading-spinner" />;
  // This check and the loading one must stay ahead of the main return, which reads
  // `company.ticker` without a guard.
  if (error !== null) {
    return (
      <Modal show closeOnOutsideClick aria-label={title} onClose={onClose}>
        <ErrorSplashScreen handleOnRefresh={reload} style={{ height: '50vh' }} />
      </Modal>
    );
  }
  return (
    <ScrollingModal title={title} contentHeight="80vh" onClose={onClose}>
      <StockPrice ticker={company.ticker} quote={potentialValue.stockQuote} />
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
   * May be undefined, in which case the heading simply starts with the price label.
   */
  ticker: string | undefined;
  quote: PotentialValue['stockQuote'];
}

function StockPrice({ ticker, quote: { stockPrice, stockQuoteDate, stockQuoteTime } }: StockPriceProps) {
  const t = useTexts();
  // The currency comes from the store's stock quote, not from the quote in the props, which is
  // read here for its price, date and time only.
  const currency = useAppSelector(({ core }) => core.stockQuote.data.currencyCode);
  // A price of 0, null or an empty string is falsy and becomes '-'. The line with the update time
  // needs both date and time, so a quote with just one of them shows neither.
  return (
    <section className={styles.part}>
      <h3 className={styles.header}>
        {ticker} {t('holdings.view.performance.modal.stock.header.label.stock.price')} ({currency})
      </h3>
      <RCurrency className={styles.price} value={stockPrice || '-'} fractional={2} />
      {stockQuoteDate && stockQuoteTime && (
        <div className={styles.updated}>
          {t('holdings.view.performance.modal.stock.label.updated')}
          {'\u00a0'}
          {utils.formatDateWithTimeZone(stockQuoteDate, stockQuoteTime)} {t('common.timezone.edt')}
        </div>
      )}
    </section>
  );
}
