import { hasSystemHandlers, postToHandler } from '@zek/responsive-common-ui/host';

interface PhoneMessage {
  action: string;
  id?: string;
  value?: unknown;
}

/** Tells the phone app something, and says whether there is one. */
export function tellPhone(message: PhoneMessage): boolean {
  try {
    postToHandler('dataMessageHandler', hasSystemHandlers() ? message : JSON.stringify(message));
    return true;
  } catch {
    return false;
  }
}
