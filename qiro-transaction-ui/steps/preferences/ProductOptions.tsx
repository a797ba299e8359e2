/*
 * Lists the products of the chosen mode as radio buttons and stores the chosen code in the order,
 * from which the selection is read back.
 */
import { OptionGroup } from '#core/controls/OptionGroup.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { type EligibleProduct, isProductAllowed } from '#core/offer/preferences.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import styles from './Preferences.module.css';

/** What can be done in the chosen mode. */
export function ProductOptions({ products }: { products: readonly EligibleProduct[] }) {
  const { productIdentifier } = useOrder();
  const dispatch = useAppDispatch();
  return (
    <OptionGroup question={t('transaction.preferences.title2')} priority={3} className={styles.products}>
      {products.map((product) => {
        // The code is the key, the stored value and the root of the text keys; it also stands in
        // as the name where there is no text.
        const { code, isOffered } = product;
        // Being disabled and being offered are separate matters. A description appears for a
        // disabled or a chosen product: its own tooltip if it is offered, the blackout notice if
        // not.
        const isDisabled = !isProductAllowed(product);
        return (
          <OptionRadio
            key={code}
            group="exerciseType"
            value={code}
            selectedValue={productIdentifier}
            name={t.code(`${code}.name`, code)}
            isDisabled={isDisabled}
            dataCollection={
              line.marksOptions ? t.code(`data.collector.exerciseType.${code.toLowerCase()}`) : undefined
            }
            onChoose={() => dispatch(answer('productIdentifier', code))}
            description={
              (isDisabled || code === productIdentifier) &&
              (isOffered ? t.code(`${code}.tooltipMsg`, '') : t('transaction.manual.blackout.info'))
            }
          />
        );
      })}
    </OptionGroup>
  );
}
