import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { APP_NAME, HOST_ACTION } from '../configuration/appConfig.ts';

/** Has the phone app open one of this app's wizards over the screen. */
export const openWizard = (value: string) =>
  handlePostMessage({ appName: APP_NAME.MOBILE_UI, action: HOST_ACTION.OPEN_MODAL, value });
