import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { APP_NAME, HOST_ACTION } from '../configuration/appConfig.ts';

interface ClosingRequest {
  /** Where the phone app goes once the page is closed, and whether it loads its data anew. */
  value: { url: string | null; reload: boolean };
}

/** Asks the phone app to close the modal in which this page runs. */
export function closeWizard({ value }: Partial<ClosingRequest> = {}): void {
  handlePostMessage({ appName: APP_NAME.MOBILE_UI, action: HOST_ACTION.CLOSE_MODAL, value });
}
