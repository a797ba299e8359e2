import { ACTIVITY_TYPE, type ActivityType, AVAILABLE_ACTIVITY_TYPE } from '#core/activity/activityTypes.ts';

const availableNames = {
  orders: AVAILABLE_ACTIVITY_TYPE.ORDERS,
  esppElections: AVAILABLE_ACTIVITY_TYPE.ESPP_ELECTIONS,
  taxPaymentElections: AVAILABLE_ACTIVITY_TYPE.TAX_PAYMENT_ELECTIONS,
  cashDisbursements: AVAILABLE_ACTIVITY_TYPE.CASH_DISBURSEMENTS,
} satisfies Record<ActivityType, string>;

/** The lists that a participant has, the one that opens first in front. The services may put more around the names. */
export function availableActivities(availableTypes: readonly string[]): ActivityType[] {
  const names = availableTypes.join();
  return Object.values(ACTIVITY_TYPE).filter((type) => names.includes(availableNames[type]));
}
