/*
 * Draws the delivery methods as radio buttons. DeliverySection works out once whether the order is
 * locked and hands that down, so a method, its accounts and its express box close together.
 * MethodOption draws one method with its notes and, if it is chosen, the finer choice:
 * ExpressDelivery for a check, SubOptions for the rest. Each choice is dispatched through `answer`
 * and returns by way of useOrder.
 */
import { useEffect } from 'react';
import { OptionGroup } from '#core/controls/OptionGroup.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import {
  DELIVERY,
  type DeliveryMethod,
  deliveryOptionKey,
  EXPRESS,
  primaryAccount,
} from '#core/offer/deliveryMethods.ts';
import { hasNewLimit } from '#core/offer/openOrder.ts';
import { traitsOf } from '#core/offer/products.ts';
import { useData } from '#core/offer/resources.ts';
import { offeredFormOf } from '#core/offer/transferForms.ts';
import { selectOpenOrder, useOrder } from '#core/order/selectOrder.ts';
import { optionMark } from '#core/phone/analytics.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import styles from './DeliverySection.module.css';
import sections from './DetailsSection.module.css';
import { deliveryNotes } from './deliveryNotes.ts';
import { feeText } from './feeText.ts';

/** Where the proceeds go. */
export function DeliverySection() {
  const { deliveryMethods, limit } = useOrder();
  const openOrder = useAppSelector(selectOpenOrder);
  // Without an open order nothing is locked. A fixed delivery locks in either release; a limit
  // that is still the old one locks only where the release asks for a new limit, and typing
  // another limit then opens the options again.
  const isLocked =
    openOrder !== undefined &&
    (openOrder.hasFixedDelivery || (line.asksForNewLimit && !hasNewLimit(openOrder, limit)));
  return (
    <OptionGroup question={t('transaction.details.delivery.title')} className={sections.section}>
      {deliveryMethods.map((method) => (
        <MethodOption key={method.code} method={method} isLocked={isLocked} />
      ))}
    </OptionGroup>
  );
}

/**
 * Shared by MethodOption and the two finer choices, which pass the lock on to their own inputs.
 */
interface MethodProps {
  method: DeliveryMethod;
  /** The order takes no other delivery now. */
  isLocked: boolean;
}

function MethodOption({ method, isLocked }: MethodProps) {
  const { deliveryMethod, productIdentifier: product, proceedsType } = useOrder();
  const isOpenOrder = useAppSelector(({ order }) => order.isOpenOrder);
  // What the product prescribes goes before the kind of proceeds, which counts only where the
  // product names none. Anything but "cash" falls into "shares". The result is the name of the
  // radio group and a part of the text keys.
  const group = (traitsOf(product).deliveries ?? proceedsType) === 'cash' ? 'cash' : 'shares';
  const platformSettings = useData('PLATFORM_SETTINGS');
  const dispatch = useAppDispatch();
  const { code, isOffered, fees } = method;
  const name = t.code(deliveryOptionKey(code, product, group), '');
  const isChosen = code === deliveryMethod;
  const hasForm = offeredFormOf(method, platformSettings) !== null;
  // A transfer form makes a method available even if it is not offered: isOffered false with
  // hasForm true is enabled. The lock overrides both.
  const isDisabled = isLocked || !(isOffered || hasForm);
  const { warning, hasHelp, hasFees } = deliveryNotes(method, { product, isChosen, isDisabled, hasForm });

  // Notes show for the chosen method and also for disabled ones, so that a participant can read
  // about a method that cannot be picked. The finer choice is drawn only inside the chosen method.
  return (
    <OptionRadio
      group={group}
      id={line.deliveryIds.method}
      value={code}
      selectedValue={deliveryMethod}
      name={name}
      isDisabled={isDisabled}
      hint={isOpenOrder ? t('common.invalid.input') : undefined}
      dataCollection={optionMark('data.collector.deliveryMethod.value', name)}
      onChoose={() => dispatch(answer('deliveryMethod', code))}
      description={
        (isChosen || isDisabled) && (
          <>
            {warning && <p className={styles.note}>{isChosen ? <b>{t(warning)}</b> : t(warning)}</p>}
            {hasHelp && (
              <p className={styles.note}>
                {t.code(`transaction.deliverymethod.${group}.${code}.tooltipMsg`, '')}
              </p>
            )}
            {hasFees && <p className={styles.note}>{feeText(fees)}</p>}
          </>
        )
      }
    >
      {isChosen &&
        (code === DELIVERY.CHECK ? (
          <ExpressDelivery method={method} isLocked={isLocked} />
        ) : (
          <SubOptions method={method} isLocked={isLocked} name={name} />
        ))}
    </OptionRadio>
  );
}

/** An account of the participant, or another finer choice. */
function SubOptions({ method, isLocked, name }: MethodProps & { name: string }) {
  const { deliveryMethodSubOption, deliverySubOptions, isCash } = useOrder();
  const accounts = useData('PARTICIPANT_SUMMARY')?.accounts;
  const dispatch = useAppDispatch();
  const isAccount = method.code === DELIVERY.KOL_ACCOUNT;
  // While the participant's data has not come, `accounts` is undefined and nothing is reported as
  // lacking. Only cash that goes to an account is concerned.
  const lacksPrimary = isAccount && isCash && accounts !== undefined && !primaryAccount(accounts);
  // In an effect, so that the console is told when the condition changes and not at each render.
  // It stands before the early return below, because hooks have to run in the same order every
  // time.
  useEffect(() => {
    if (lacksPrimary)
      console.warn(
        'There is account data missing in participantInformation.accountNumberList object, `accountNumber` field should be populated.',
      );
  }, [lacksPrimary]);
  if (deliverySubOptions.length === 0) return null;
  // The name is only for display: "kf 10 44871" with the code "MAIN" reads "KF 10 44871 (MAIN)",
  // and an empty code adds no brackets. The answer carries `value` as it was received, not in
  // capitals.
  return (
    <div role="radiogroup" aria-label={name}>
      {deliverySubOptions.map(({ value, userCode }) => (
        <OptionRadio
          key={value}
          group="subDeliveryAccount"
          id={line.deliveryIds.account}
          value={value}
          selectedValue={deliveryMethodSubOption}
          name={isAccount ? `${value.toUpperCase()}${userCode && ` (${userCode})`}` : value}
          isDisabled={isLocked}
          onChoose={() => dispatch(answer('deliveryMethodSubOption', value))}
        />
      ))}
    </div>
  );
}

/** A check can come faster, at a price. */
function ExpressDelivery({ method, isLocked }: MethodProps) {
  const { deliveryMethodSubOption } = useOrder();
  const dispatch = useAppDispatch();
  const isChosen = deliveryMethodSubOption === EXPRESS;
  // The box follows the order, not the click: it stays ticked only if the answer reaches the
  // store. Unticking answers with an empty text, which takes the finer choice back but keeps the
  // check as the method. The fee also shows while the box is locked.
  return (
    <>
      <label className={styles.express}>
        <input
          type="checkbox"
          id="subDeliveryCheck"
          name="subDeliveryCheck"
          value={EXPRESS}
          checked={isChosen}
          disabled={isLocked}
          onChange={({ currentTarget }) =>
            dispatch(answer('deliveryMethodSubOption', currentTarget.checked ? EXPRESS : ''))
          }
        />
        {t('transaction.deliverysubmethod.cash.2.name')}
      </label>
      {(isChosen || isLocked) && <p className={styles.note}>{feeText(method.fees)}</p>}
    </>
  );
}
