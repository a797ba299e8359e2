/** The participant's accounts at the firm; not the first, but the second is the primary one. */
export const ACCOUNTS = [
  { accountNumber: 'KF 10 44871', primaryAccount: false },
  { accountNumber: 'KF 10 59306', primaryAccount: true },
  { accountNumber: 'KF 22 00518', primaryAccount: false },
];
