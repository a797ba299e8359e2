import { type HostAction, type HostMessage, isRecord } from '@zek/responsive-common-ui/host';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { createServices, type ServiceReply, toServiceRequest } from '../services/index.ts';
import { carryRequest } from './carryRequest.ts';
import type { OpenPage } from './microFrontends.ts';
import {
  contactNotice,
  dashboardNotice,
  disclosuresNotice,
  documentNotice,
  fileNotice,
  linkNotice,
  type Notice,
} from './notices.ts';
import type { Situation } from './situation.ts';

export interface LoggedMessage {
  number: number;
  message: HostMessage;
  reply?: ServiceReply;
}

type Frame = RefObject<HTMLIFrameElement | null>;

/**
 * Does what the phone app does with the messages of its two pages: the screen, and the modal over it.
 * Other windows, such as a partner's frame inside a page, are not listened to.
 */
export function usePhone(situation: Situation, screen: Frame, modalFrame: Frame) {
  const [services] = useState(() => createServices(situation.participant));
  const [route, setRoute] = useState(() => location.hash.slice(1) || '/holdings');
  const [modal, setModal] = useState<OpenPage & Pick<HostMessage, 'id'>>();
  const [notice, setNotice] = useState<Notice>();
  const [log, setLog] = useState<readonly LoggedMessage[]>([]);

  function showRoute(next: string) {
    if (next === '/dashboard') {
      setNotice(dashboardNotice);
    } else if (screen.current?.contentWindow) {
      screen.current.contentWindow.location.hash = next;
      history.replaceState(null, '', `#${next}`);
      setRoute(next);
    }
  }

  /** `value` says where the screen goes; then the page underneath learns that data may have changed. */
  function closeModal(value: unknown) {
    const { url, reload } = isRecord(value) ? value : {};
    setModal(undefined);
    if (typeof url === 'string') showRoute(url);
    const page = screen.current?.contentWindow;
    if (reload) page?.location.reload();
    else if (modal)
      page?.postMessage({ action: 'refetchData', id: Date.now(), value: null }, location.origin);
  }

  async function answer(message: HostMessage, page: Window) {
    const request = isRecord(message.value) ? message.value : {};
    const { status, payload } = await carryRequest[situation.services](services, toServiceRequest(request));
    // The phone app shows a file itself; the page only learns that it came.
    const isFile = payload instanceof Uint8Array;
    if (isFile) setNotice(fileNotice(payload, request.attributes));
    const reply = { status, payload: isFile ? null : payload };
    setLog((entries) => entries.map((entry) => (entry.message === message ? { ...entry, reply } : entry)));
    page.postMessage({ action: 'fetch', id: message.id, value: reply }, location.origin);
  }

  const actions: Record<HostAction | 'disclosure_click', (message: HostMessage, page: Window) => void> = {
    fetch: answer,
    openModal: ({ appName, id, value }) =>
      setModal({ appName, id, route: typeof value === 'string' ? value : null }),
    closeModal: ({ value }) => closeModal(value),
    open: ({ value }) => (typeof value === 'string' ? showRoute(value) : setNotice(contactNotice(value))),
    openFile: ({ value }) => setNotice(documentNotice(value)),
    url: ({ value }) => setNotice(linkNotice(value)),
    analytics: () => {},
    disclosure_click: () => setNotice(disclosuresNotice),
  };
  const isHostMessage = (data: unknown): data is HostMessage =>
    isRecord(data) && Object.hasOwn(actions, String(data.action));

  const hear = useEffectEvent(({ data, source }: MessageEvent<unknown>) => {
    const page = [screen, modalFrame]
      .map(({ current }) => current?.contentWindow)
      .find((window) => window && window === source);
    if (!page || !isHostMessage(data)) return;
    setLog((entries) => [{ number: entries.length, message: data }, ...entries]);
    actions[data.action](data, page);
  });
  // Whoever writes another route into the phone's own address is taken there.
  const followAddress = useEffectEvent(() => showRoute(location.hash.slice(1)));
  useEffect(() => {
    window.addEventListener('message', hear);
    window.addEventListener('hashchange', followAddress);
    return () => {
      window.removeEventListener('message', hear);
      window.removeEventListener('hashchange', followAddress);
    };
  }, []);

  /** Opens a page as the phone app does by itself. */
  function open(page: OpenPage) {
    if (page.appName === 'mobileUI' && page.route) showRoute(page.route);
    else setModal({ ...page, id: Date.now() });
  }

  return {
    route,
    modal,
    notice,
    log,
    open,
    closeModal,
    dismissNotice: () => setNotice(undefined),
  };
}
