import { isRecord } from '@zek/responsive-common-ui/host';

/** What the phone app shows in a small sheet of its own. */
export interface Notice {
  title: string;
  text: string;
  /** The address of a file that the sheet can open. */
  file?: string;
}

const CONTACTS: Readonly<Record<string, string>> = {
  contactFA: 'Your financial advisor',
  contactKolSC: 'The service center',
};

export function contactNotice(popup: unknown): Notice {
  const type = isRecord(popup) ? String(popup.popupType) : '';
  return { title: CONTACTS[type] ?? type, text: 'Call or write, Monday to Friday' };
}

export function documentNotice(value: unknown): Notice {
  return { title: 'Document', text: addressOf(value) };
}

export function linkNotice(value: unknown): Notice {
  const isExternal = isRecord(value) && value.external_browser === true;
  return { title: isExternal ? 'Opens in the browser' : 'Opens in the app', text: addressOf(value) };
}

/** A file reply, under the name that the request's attributes gave it. */
export function fileNotice(bytes: Uint8Array, attributes: unknown): Notice {
  return {
    title: 'File received',
    text: isRecord(attributes) ? String(attributes.filename) : '',
    file: URL.createObjectURL(new Blob([bytes.slice()], { type: 'application/pdf' })),
  };
}

export const dashboardNotice: Notice = {
  title: 'Dashboard',
  text: 'Here the phone app shows its own start page',
};

export const disclosuresNotice: Notice = {
  title: 'Disclosures',
  text: 'Here the phone app shows what the firm has to disclose',
};

const addressOf = (value: unknown) => (isRecord(value) ? String(value.url) : '');
