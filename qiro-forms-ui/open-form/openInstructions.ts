import { buildSetting, handlePostMessage } from '@zek/responsive-common-ui/host';
import { FORMS } from './forms.ts';
import type { FormType } from './formTypes.ts';
import { senderName } from './requests/client.ts';

const FOLDER = '/DRAVWebApp/com/kol/drav/forms/';

/** The firm's public page on deposit accounts. */
const DEPOSIT_PAGE = buildSetting('DEPOSIT_PAGE_LINK') ?? 'https://www.kol.example/deposit-accounts';

const openFile = (url: string) =>
  handlePostMessage({ appName: senderName(), action: 'openFile', value: { url } });

/** Lets the phone app show how a form is filled in. */
export const openInstructions = (formType: FormType) => openFile(FOLDER + FORMS[formType].pdf);

/** Lets the phone app show what becomes of cash that is swept into deposit accounts. */
export const openDepositPage = () => openFile(DEPOSIT_PAGE);

/** Lets the phone app show how to reach the service center. */
export function openContactPopup(): void {
  handlePostMessage({ appName: 'mobileUI', action: 'open', value: { popupType: 'contactKolSC' } });
}
