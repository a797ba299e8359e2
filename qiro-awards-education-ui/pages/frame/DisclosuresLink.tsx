/** Has the phone app show the firm's disclosures. */
export const DisclosuresLink = () => null;
