/*
 * Shows the quotes of the 'STOCK_INDEXES' resource in a dialog, with bars in their place while
 * they load and a failure notice with a retry if they do not come. The first quote is shown under
 * its own ticker and gives the time for the whole list; the others are titled as indexes. Quotes
 * outlive the panel: closing it starts a timer that resets the resource, and opening it again in
 * time stops that timer.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { useFocusAfter } from '@zek/responsive-common-ui/status';
import { useEffect, useEffectEvent } from 'react';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { resources, useResource } from '#core/offer/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { SkeletonPreloader } from '#kit';
import { line } from '#line';
import { pictures } from './pictures.ts';
import { quoteChange, quoteTime } from './quoteTexts.ts';
import { RailLink } from './RailLink.tsx';
import styles from './StockQuotes.module.css';

/** The latest prices of the company's stock and of the market. */
export function StockQuotes() {
  const { data: quotes = [], isLoading, error, reload } = useResource('STOCK_INDEXES');
  useForgetting(error !== null);
  useFocusAfter(isLoading);
  const [first] = quotes;
  // While a retry is loading, an earlier error is passed over, so the bars show instead of the
  // failure notice.
  if (error && !isLoading) return <LoadFailure onRefresh={reload} />;
  // A finished load without quotes leaves the panel empty, without even its title.
  if (!first && !isLoading) return null;
  // Undefined without a quote and empty where its date cannot be read; either way the paragraph
  // with the time is left out.
  const time = first && quoteTime(first);

  return (
    <div className={styles.quotes}>
      <div className={styles.row}>
        <Heading priority={1} id={DIALOG_TITLE} className={styles.title}>
          {t('quotes.title')}
        </Heading>
        <div inert={isLoading}>
          <RailLink
            icon={<img src={Icon.Refresh} alt="icon" />}
            label={t('common.refresh')}
            onClick={reload}
          />
        </div>
      </div>
      <div className={styles.bid}>{t('quotes.bid')}</div>
      {isLoading ? (
        [38, 38, 38, 66].map((height, index) => (
          <SkeletonPreloader key={index} className={styles.bar} style={{ height }} />
        ))
      ) : (
        <>
          {quotes.map(({ ticker, stockPrice, priceChange, priceChangePercent }, index) => (
            <div key={ticker} className={styles.row}>
              <span>{index === 0 ? ticker : t.code(`quotes.index.${ticker}`, ticker)}</span>
              <div className={styles.figures}>
                <div>
                  {stockPrice?.toFixed(2) ?? t('common.status.notApplicable')} ({t('common.usd')})
                </div>
                {priceChange !== undefined && (
                  <PriceChange change={priceChange} percent={priceChangePercent} />
                )}
              </div>
            </div>
          ))}
          {time && (
            <p>
              {t('quotes.disclaimer1')}
              {time} EDT
            </p>
          )}
          <p>{t('quotes.disclaimer2')}</p>
        </>
      )}
    </div>
  );
}

function PriceChange({ change, percent }: { change: number; percent: number }) {
  const text = quoteChange(change, percent);
  // No change has no direction, so the text stands without colour class or arrow.
  if (change === 0) return <div>{text}</div>;
  const direction = change < 0 ? 'down' : 'up';
  return (
    <div className={styles[direction]}>
      {text}
      <img src={pictures[direction]} alt="quote-icon" />
    </div>
  );
}

const MEMORY = 30_000;
/**
 * Kept outside the component, since the timer is started by a panel that is closing and stopped by
 * the next one that opens.
 */
let forgetting: number | undefined;

/** Opened again soon, the panel shows the same quotes; after half a minute, or a failure, it asks for new ones. */
function useForgetting(hasFailed: boolean) {
  const dispatch = useAppDispatch();
  // An effect event sees the latest hasFailed, although the effect below runs once and would
  // otherwise keep the value of the first drawing.
  const forget = useEffectEvent(() => {
    // After a failure the reset comes as soon as the panel has gone, so the next look makes a new
    // request.
    const time = hasFailed ? 0 : MEMORY;
    forgetting = window.setTimeout(() => dispatch(resources.reset('STOCK_INDEXES')), time);
  });
  // Opening stops the pending reset and closing starts a full one: reopened after 29 seconds and
  // closed again, the quotes are kept for another 30.
  useEffect(() => {
    window.clearTimeout(forgetting);
    return () => {
      // Where quotes are loaded ahead, closing resets nothing, and the quotes stay until Refresh
      // is pressed.
      if (!line.loadsQuotesAhead) forget();
    };
  }, []);
}
