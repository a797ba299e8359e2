import { type HostAction, handlePostMessage } from '@zek/responsive-common-ui/host';

/** What the phone app calls the wizard. */
export const APP_NAME = 'transactionUI';

/** Tells the phone app something in the name of the wizard. */
export const tellPhone = (action: HostAction, value: unknown, id?: string) =>
  handlePostMessage({ appName: APP_NAME, action, value, ...(id && { id }) });

/** Places of the phone app to which the wizard leads. */
export const HOST_ROUTES = {
  CASH_DISBURSEMENTS: '/activity/cash-disbursements',
  ORDERS: '/activity/orders',
  DASHBOARD: '/dashboard',
  PREFERENCES: '/pref',
} as const;

type HostRoute = (typeof HOST_ROUTES)[keyof typeof HOST_ROUTES];

/** Has the phone app close the wizard, and show another place or load its screen anew. */
export const closeHostModal = (url: HostRoute | null = null, reload = url === null) =>
  tellPhone('closeModal', { url, reload });

/** Has the phone app say how the firm can be reached. */
export const openContactFa = () => tellPhone('open', { popupType: 'contactFA' });
