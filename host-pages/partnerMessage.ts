/** Calls `receiveMessage` with the data of each message whose origin is the partner's at that moment. */
export function listenToPartner(
  partnerOrigin: () => string | undefined,
  receiveMessage: (data: unknown) => void,
): void {
  window.addEventListener('message', ({ origin, data }: MessageEvent<unknown>) => {
    if (origin === partnerOrigin()) receiveMessage(data);
  });
}

/** The mini-apps that a partner message offers, or nothing when it is a message of another kind. */
export function readMiniApps(message: unknown): Record<string, unknown>[] | undefined {
  if (!isRecord(message) || message.fnToCall !== 'multiFinappUrls') return undefined;
  const miniApps = isRecord(message.data) ? message.data.finappAuthenticationInfos : undefined;
  return Array.isArray(miniApps) ? miniApps.filter(isRecord) : [];
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
