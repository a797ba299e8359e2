import { buildSetting } from '@zek/responsive-common-ui/host';
import type { VideoPlayer } from './trackVideo.ts';

/** What the service's script puts on the page. */
declare global {
  interface Window {
    bc?: (element: Element) => HostedPlayer;
    /** Comes with the layer of interactive videos. */
    reloadWirewax?: () => void;
  }
}

interface HostedPlayer extends VideoPlayer {
  ready: (handler: () => void) => void;
}

const scripts = new Map<string, Promise<void>>();

/** Each account of the video service has a script of its own, which is loaded once. */
function loadScript(accountId: string): Promise<void> {
  const service = buildSetting('VIDEO_PLAYER_URI') ?? 'https://players.brightcove.net';
  const loading =
    scripts.get(accountId) ??
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = `${service}/${accountId}/default_default/index.min.js`;
      script.onload = () => resolve();
      script.onerror = () => {
        scripts.delete(accountId);
        script.remove();
        reject(new Error('The video player could not be loaded'));
      };
      document.head.append(script);
    });
  scripts.set(accountId, loading);
  return loading;
}

/** Starts the player at its place in an article. `onReady` gets it once its video can be played. */
export async function startPlayer(
  place: HTMLElement,
  isInteractive: boolean,
  onReady: (player: VideoPlayer) => void,
): Promise<void> {
  await loadScript(place.dataset.account ?? '');
  if (!place.isConnected || !window.bc) return;
  const player = window.bc(place);
  fitIn(place);
  if (isInteractive) window.reloadWirewax?.();
  player.ready(() => onReady(player));
}

/** Space that a cell of an article keeps beside its video. */
const MARGIN = 20;

/** A film is as wide as its cell of the text. */
function fitIn(place: HTMLElement): void {
  const wrapper = place.parentElement;
  const cell = place.closest('[class*="gridcontrol2__cell"]');
  if (!wrapper || !cell || wrapper.classList.contains('videoaudio__audio')) return;
  const width = cell.clientWidth - MARGIN;
  for (const { style } of [place, wrapper]) {
    style.width = `${width}px`;
    style.height = `${(width * 9) / 16}px`;
  }
}
