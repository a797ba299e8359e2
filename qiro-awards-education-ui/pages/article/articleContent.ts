import { safeAddress } from '@zek/responsive-common-ui/safe-content';

/**
 * Makes links and players of what the editors of an article have written. `addition` is put behind the address of each
 * link that leads out of the portal.
 */
export const prepareArticle =
  (addition: string) =>
  (content: DocumentFragment): void => {
    for (const link of content.querySelectorAll('a')) replace(link, toLink(link, addition));
    for (const video of content.querySelectorAll('video')) {
      const player = toPlayer(video);
      if (player) video.replaceWith(player);
      else video.remove();
    }
  };

function replace(link: Element, other: Element): void {
  if (link.className) other.className = link.className;
  other.append(...link.childNodes);
  link.replaceWith(other);
}

/** A link within the portal, or one that opens another site in a window of its own. */
function toLink(link: Element, addition: string): Element {
  const address = link.getAttribute('href') ?? '';
  const other = document.createElement('a');
  const segments = address.split('/').filter(Boolean);
  if (segments[0] === 'awardtype') {
    other.href = `#/${segments.join('/')}`;
  } else if (address && safeAddress(address)) {
    other.href = address + addition;
    other.target = '_blank';
    other.rel = 'noopener';
  }
  return other;
}

interface PlayerOptions {
  accountId: string;
  videoId: string;
  playlistId: string;
}

/** The place of a hosted player; nothing where it cannot be read which video it plays. */
function toPlayer(video: Element): Element | undefined {
  const options = readPlayerOptions(video);
  if (!options) return undefined;
  const player = document.createElement('video-js');
  for (const { name, value } of video.attributes) if (name !== 'class') player.setAttribute(name, value);
  Object.assign(player.dataset, {
    account: options.accountId,
    player: 'default',
    embed: 'default',
    ...(options.videoId && { videoId: options.videoId }),
    ...(options.playlistId && { playlistId: options.playlistId }),
  });
  const wrapper = document.createElement('div');
  if (video.getAttribute('data-nn-init')?.includes('playeraudio')) wrapper.className = 'videoaudio__audio';
  wrapper.append(player);
  return wrapper;
}

/** The options stand in an attribute, as a record in single quotes. */
function readPlayerOptions(video: Element): PlayerOptions | undefined {
  const { value = '' } =
    [...video.attributes].find(({ name }) => name.includes('data-nn-params-player')) ?? {};
  try {
    const { options } = JSON.parse(value.replaceAll("'", '"').replace(/\s/g, ''));
    const { accountId, videoId = '', playlistId = '' } = options;
    // The account is a part of the address that a script comes from.
    return /^\w+$/.test(accountId) ? { accountId: String(accountId), videoId, playlistId } : undefined;
  } catch {
    return undefined;
  }
}
