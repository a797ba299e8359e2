/** One of the forms for transfers, between its instructions and the authorization. */
export function TransferForm() {
  return null;
}
