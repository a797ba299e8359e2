/** Where hosts leave the settlement date of a share transfer in local storage. */
export const SETTLEMENT_DATE = 'form.settlementDate';
