/*
 * Draws a three-row table that sets amounts in the participant's currency beside their US dollar
 * equivalents. The exchange rate comes from onFile in the Espp context, and the contribution
 * amounts come from the model passed in. Nothing is converted here: both sides of a contribution
 * row are separate fields of the model.
 */
import { RCurrency } from '@zek/responsive-common-ui';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { usePreferredCurrency } from '#core/participant/usePreferredCurrency.ts';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import type { Modeling } from '../esppRecords.ts';
import styles from './ModelCurrencyTable.module.css';

/**
 * Two decimals suit the contribution amounts; only the exchange rate passes its own count from
 * decimalsOf. For 0.00671 the logarithm is about -2.17, its floor is -3, and 2 + 3 gives five
 * decimals. A rate of 0.25, a zero or a missing one stays at two.
 */
const amount = (value: number | undefined, decimals = 2) => <RCurrency value={value} fractional={decimals} />;

/** One yen is 0.00671 US dollars, not 0.01: a small rate keeps three digits behind its zeros. */
const decimalsOf = (rate = 0) =>
  rate > 0 && rate < 0.1 ? Math.min(20, 2 - Math.floor(Math.log10(rate))) : 2;

/** What a contribution comes to in the participant's own currency, and in US dollars. */
export function ModelCurrencyTable({ model }: { model: Modeling }) {
  const { onFile } = useEspp();
  const [, , currencyName] = usePreferredCurrency();
  // The first row reads as one local unit against its price in dollars, hence the bare 1. The
  // label also serves as the React key below, so no two rows may share a label.
  const rows = [
    {
      label: t('wizard.espp.model.currency.table.exchange.rate.at.eligibility.date'),
      local: 1,
      dollars: amount(onFile.rateOfExchange, decimalsOf(onFile.rateOfExchange)),
    },
    {
      label: t('wizard.espp.model.currency.table.per.paycheck.contribution'),
      local: amount(model.payCheckContLocalValue),
      dollars: amount(model.payCheckContValue),
    },
    {
      label: t('wizard.espp.model.currency.table.total.contribution'),
      local: amount(model.totalContLocalValue),
      dollars: amount(model.totalContValue),
    },
  ];
  return (
    <ScrollArea aria-label={t('wizard.espp.model.currency.table.title')} className={styles.scroller}>
      <table className={styles.table}>
        <thead>
          <tr>
            <th scope="col">{t('wizard.espp.model.currency.table.title')}</th>
            <th scope="col">{currencyName}</th>
            <th scope="col">{t('wizard.espp.model.currency.table.us.dollar.equivalent')}</th>
          </tr>
        </thead>
        <tbody>
          {rows.map(({ label, local, dollars }) => (
            <tr key={label}>
              <th scope="row">{label}</th>
              <td>{local}</td>
              <td>{dollars}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </ScrollArea>
  );
}
