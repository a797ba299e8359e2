import { type HostMessage, handlePostMessage } from '@zek/responsive-common-ui/host';

/** Sends a message of the speedbumps to the phone app. */
export function postToHost(message: Omit<HostMessage, 'appName'>): void {
  handlePostMessage({ appName: 'speedbumpsUI', ...message });
}
