import {
  type Account,
  type DeliveryMethod,
  type DeliverySubOption,
  offeredSubOptions,
} from '#core/offer/deliveryMethods.ts';
import type { OpenOrder } from '#core/offer/openOrder.ts';
import { type Circumstances, NO_CIRCUMSTANCES } from '#core/offer/preferences.ts';
import type { ProceedsOption } from '#core/offer/proceedsOptions.ts';
import { type Proceeds, traitsOf } from '#core/offer/products.ts';
import { offeredFormOf } from '#core/offer/transferForms.ts';
import type { Answers } from './answers.ts';
import { inWholeCents } from './cash.ts';

/** What an order is made of. */
export interface OrderSources {
  answers: Partial<Answers>;
  circumstances: Circumstances | undefined;
  /** What is offered for the chosen product; empty until it has come. */
  proceedsOptions: readonly ProceedsOption[];
  accounts: readonly Account[];
  platformSettings: readonly number[];
  /** The order that is changed; undefined in a new one. */
  openOrder: OpenOrder | undefined;
}

/** The order as it stands: the participant's answers, and what follows where there is no choice. */
export type Order = ReturnType<typeof completeOrder>;

export function completeOrder({
  answers,
  circumstances = NO_CIRCUMSTANCES,
  proceedsOptions,
  accounts,
  platformSettings,
  openOrder,
}: OrderSources) {
  const productIdentifier = openOrder?.productIdentifier ?? answers.productIdentifier ?? '';
  const traits = traitsOf(productIdentifier);

  const [onlyOption] = proceedsOptions.length === 1 ? proceedsOptions : [];
  const proceedsType: Proceeds | '' =
    openOrder?.proceedsType ||
    traits.proceeds ||
    answers.proceedsType ||
    (onlyOption?.isOffered && onlyOption.mode) ||
    '';
  const options = proceedsOptions.filter(({ mode }) => mode === (traits.deliveries ?? proceedsType));

  const deliveryMethods = openOrder?.deliveryMethods ?? options.flatMap((option) => option.deliveryMethods);
  const canChoose = (method: DeliveryMethod) =>
    method.isOffered || offeredFormOf(method, platformSettings) !== null;
  const [onlyDelivery] = deliveryMethods.length === 1 ? deliveryMethods.filter(canChoose) : [];
  // An order that was carried out in part meanwhile goes on to where that part went.
  const chosen: Partial<Answers> = openOrder?.hasFixedDelivery ? {} : answers;
  const deliveryMethod = chosen.deliveryMethod ?? openOrder?.deliveryMethod ?? onlyDelivery?.code ?? '';
  const delivery = deliveryMethods.find(({ code }) => code === deliveryMethod);
  const subOptions = delivery ? offeredSubOptions(delivery, productIdentifier, accounts) : [];
  // Where there is a single account, it is taken, also if the cash lies in it.
  const choosable = delivery?.subOptions.length === 1 ? delivery.subOptions : subOptions;
  const deliveryMethodSubOption =
    chosen.deliveryMethodSubOption ??
    ((deliveryMethod === openOrder?.deliveryMethod && openOrder.deliveryMethodSubOption) ||
      accountByDefault(choosable, openOrder !== undefined));
  const moveCashAmount = answers.moveCashAmount ?? openOrder?.moveCashAmount ?? '0';
  const limitPrice = answers.limitPrice ?? openOrder?.limitPrice ?? '';

  return {
    transactionType: openOrder || answers.isForReal ? 'real' : (answers.transactionType ?? ''),
    /**
     * The services offer more for a model. Where it is placed in the end, they are still asked for the same, because
     * that is what the participant has chosen from.
     */
    isOfferedAsModel: !openOrder && answers.transactionType !== 'real',
    productIdentifier,
    /** Cash is withdrawn: there are no lots to pick from, and nothing is priced. */
    isCash: traits.lotKind === null,
    /** What the order is called: an open one by its category, which can be missing, a new one by its product. */
    orderedAs: openOrder?.productCategory ?? productIdentifier,
    circumstances,

    proceedsType,
    deliveryMethods,
    deliveryMethod,
    delivery,
    deliverySubOptions: subOptions,
    deliveryMethodSubOption,
    /** A later reply may no longer offer what was chosen from an earlier one. */
    isProceedsTypeOffered:
      openOrder !== undefined ||
      traits.proceeds !== undefined ||
      proceedsOptions.some(({ mode, isOffered }) => isOffered && mode === proceedsType),
    isDeliveryOffered: delivery !== undefined && canChoose(delivery),
    isSubOptionOffered: choosable.some(({ value }) => value && value === deliveryMethodSubOption),
    coverCosts: options.flatMap((option) => option.coverCosts),
    coverCost: answers.coverCost ?? openOrder?.coverCost ?? '',
    coverCostSubOption: answers.coverCostSubOption ?? openOrder?.coverCostSubOption ?? '',
    /** As it was typed, and read: NaN while it is no number yet. */
    moveCashAmount,
    cash: Number(moveCashAmount),
    /** The participant has typed it; otherwise it is that of the open order, or none. */
    hasNewAmount: answers.moveCashAmount !== undefined,
    availableCash: inWholeCents(openOrder?.availableCash ?? proceedsOptions[0]?.availableCash ?? 0),
    /** The form that follows from the delivery, where it can be filled in here. */
    transferForm: offeredFormOf(
      delivery ?? { code: deliveryMethod, isDirectRegistration: false },
      platformSettings,
    ),

    grantsSelectionMode: answers.grantsSelectionMode ?? (openOrder?.grantsSelectionMode || null),
    sentSelectionMode: answers.grantsSelectionMode ?? (openOrder?.sentSelectionMode || null),
    whenToSell: answers.whenToSell ?? (openOrder?.whenToSell || null),
    /** As it was typed, and read: 0 without a limit, NaN while it is no number yet. */
    limitPrice,
    limit: Number(limitPrice),
    quantities: answers.quantities ?? {},

    /** Known of open orders alone: a new one says what is taken of each lot. */
    whatToSell: openOrder?.whatToSell ?? null,
    capitalRequired: openOrder?.capitalRequired ?? '',
    sharesRequired: openOrder?.sharesRequired ?? '',

    federalTaxRate: answers.federalTaxRate ?? '',
    stateTaxRate: answers.stateTaxRate ?? '',

    modifyOrderEnabled: openOrder?.modifyOrderEnabled ?? false,
    previousDeliveryMethod: openOrder?.deliveryMethod ?? null,
    accountNumber: openOrder?.accountNumber ?? '',
  };
}

/**
 * Chooses the account where there is only one, and in an open order, which always has one. Express delivery of a
 * check is left to the participant.
 */
const accountByDefault = ([first, second]: readonly DeliverySubOption[], isOpenOrder: boolean): string =>
  first?.accountNumber && (!second || isOpenOrder) ? first.value : '';
