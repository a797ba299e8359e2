import { buildSetting, handlePostMessage } from '@zek/responsive-common-ui/host';
import type { FormType } from './codes.ts';
import { senderName } from './requests/formsRequest.ts';

const FOLDER = '/DRAVWebApp/com/kol/drav/forms/';

const DOCUMENTS = {
  ach: `${FOLDER}ach_instructions_en.pdf`,
  domestic: `${FOLDER}us_wire_instructions_en.pdf`,
  international: `${FOLDER}non_us_wire_instructions_en.pdf`,
  electronicShare: `${FOLDER}elec_share_transfer_instructions_en.pdf`,
  W9: `${FOLDER}w9_form_instructions_en.pdf`,
  W8: `${FOLDER}w8_form_instructions_en.pdf`,
  /** The firm's public page on deposit accounts. */
  fdicDisclosureStatement: buildSetting('DEPOSIT_PAGE_LINK') ?? 'https://www.kol.example/deposit-accounts',
} as const satisfies Record<FormType | 'fdicDisclosureStatement', string>;

/** Lets the phone app show how a form is filled in, or another document that belongs to the forms. */
export function openInstructions(document: keyof typeof DOCUMENTS): void {
  handlePostMessage({ appName: senderName(), action: 'openFile', value: { url: DOCUMENTS[document] } });
}

/** Lets the phone app show how to reach the service center. */
export function openContactPopup(): void {
  handlePostMessage({ appName: 'mobileUI', action: 'open', value: { popupType: 'contactKolSC' } });
}
