/*
 * Lays out one modelled amount as a title, the local value, the dollar value and a closing
 * description. The title and description arrive as finished text from the caller, while the two
 * currency labels are looked up here through wording.
 */
import { RCurrency } from '@zek/responsive-common-ui';
import text from '../../frame/wizardText.module.css';
import { useEspp } from '../EsppContext.ts';
import styles from './ModelValueBlock.module.css';

export interface ModelValueBlockProps {
  title: string;
  description: string;
  dollarValue: number | undefined;
  localValue: number | undefined;
}

/** An amount in the participant's own currency and in US dollars, between the halves of its sentence. */
export function ModelValueBlock({ title, description, dollarValue, localValue }: ModelValueBlockProps) {
  const { wording } = useEspp();
  return (
    <section className={styles.block}>
      <h3 className={styles.title}>{title}</h3>
      <Amount label={wording('notification.localcurrency')} value={localValue} />
      <Amount label={wording('notification.usd')} value={dollarValue} />
      <p className={text.body}>{description}</p>
    </section>
  );
}

/**
 * An undefined value leaves the space after the label blank, because notAvailableLabel is empty.
 * The no-break space is written out since JSX drops the line break before RCurrency, which would
 * leave the colon and amount touching.
 */
const Amount = ({ label, value }: { label: string; value: number | undefined }) => (
  <div className={styles.amount}>
    {label}:{'\u00a0'}
    <RCurrency value={value} fractional={2} notAvailableLabel="" />
  </div>
);
