import { type HostAction, handlePostMessage } from '@zek/responsive-common-ui/host';

/** What the phone app calls this app. */
export const APP_NAME = 'mobileUI';

/** Tells the phone app something in the name of this app. */
export const tellPhone = (action: HostAction, value: unknown, id?: string) =>
  handlePostMessage({ appName: APP_NAME, action, value, ...(id && { id }) });

/** Has the phone app open one of this app's wizards over the screen. */
export const openWizard = (route: string) => tellPhone('openModal', route);

/** Has it open the transaction wizard, which starts a new transaction unless a route says otherwise. */
export const openTransactionWizard = (route: string | null = null) =>
  handlePostMessage({ appName: 'transactionUI', action: 'openModal', value: route });

interface ClosingRequest {
  /** Where the phone app goes once the page is closed, and whether it loads its data anew. */
  value: { url: string | null; reload: boolean };
}

/** Asks the phone app to close the modal in which this page runs. */
export const closeWizard = ({ value }: Partial<ClosingRequest> = {}) => tellPhone('closeModal', value);
