/** Calls `receiveMessage` with the data of each message whose origin is the partner's at that moment. */
export function listenToPartner(
  partnerOrigin: () => string | undefined,
  receiveMessage: (data: unknown) => void,
): void {
  window.addEventListener('message', ({ origin, data }: MessageEvent<unknown>) => {
    if (origin === partnerOrigin()) receiveMessage(data);
  });
}

/** Offers the partner's mini-apps: records with `finappId` and `finappURL`, if it is well formed. */
interface FinappUrlsMessage {
  fnToCall: 'multiFinappUrls';
  data?: { finappAuthenticationInfos?: unknown } | null;
}

/** The mini-apps that a partner message offers, or nothing when it is a message of another kind. */
export function readMiniApps(message: unknown): Record<string, unknown>[] | undefined {
  if (!isFinappUrlsMessage(message)) return undefined;
  const miniApps = message.data?.finappAuthenticationInfos;
  return Array.isArray(miniApps) ? miniApps.filter(isRecord) : [];
}

function isFinappUrlsMessage(message: unknown): message is FinappUrlsMessage {
  return isRecord(message) && message.fnToCall === 'multiFinappUrls';
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
