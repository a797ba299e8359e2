import { useAppDispatch } from '#core/app/store.ts';
import { Heading } from '#core/controls/Heading.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { type DeliveryMethod, deliveryOptionKey } from '#core/delivery/deliveryMethods.ts';
import { answer } from '#core/order/answer.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';

/** Where the proceeds go. */
export function DeliverySection() {
  const { deliveryMethods, deliveryMethod, productIdentifier, proceedsType } = useOrder();
  const dispatch = useAppDispatch();
  return (
    <section>
      <Heading priority={5}>{t('transaction.details.delivery.title')}</Heading>
      {deliveryMethods.map((method) => {
        const name = t.code(deliveryOptionKey(method.code, productIdentifier, proceedsType));
        return (
          <OptionRadio
            key={method.code}
            group={proceedsType}
            value={method.code}
            selectedValue={deliveryMethod}
            name={name}
            isDisabled={!method.isOffered}
            dataCollection={t('data.collector.deliveryMethod.value', { 0: name.replaceAll(/\s/g, '') })}
            onChoose={(code) => dispatch(answer('deliveryMethod', code))}
          >
            {method.code === deliveryMethod && <SubOptions {...method} />}
          </OptionRadio>
        );
      })}
    </section>
  );
}

function SubOptions({ subOptions }: DeliveryMethod) {
  const { deliveryMethodSubOption } = useOrder();
  const dispatch = useAppDispatch();
  return subOptions.map(({ value, userCode }) => (
    <OptionRadio
      key={value}
      group="subDeliveryAccount"
      value={value}
      selectedValue={deliveryMethodSubOption}
      name={`${value.toUpperCase()}${userCode && ` (${userCode})`}`}
      onChoose={(option) => dispatch(answer('deliveryMethodSubOption', option))}
    />
  ));
}
