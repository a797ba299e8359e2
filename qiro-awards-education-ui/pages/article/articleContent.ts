import { directLinks } from '#core/links.ts';

/** What links keep of their attributes. Other links may lead to their place by its id or name. */
const OF_LINKS = ['class', 'id', 'name', 'href'];

/**
 * Makes links and players of what the editors of an article have written. `addition` is put behind the address of each
 * link that leads out of the portal.
 */
export const prepareArticle =
  (addition: string) =>
  (content: DocumentFragment): void => {
    for (const link of content.querySelectorAll('a'))
      for (const name of link.getAttributeNames()) if (!OF_LINKS.includes(name)) link.removeAttribute(name);
    directLinks(content, addition);
    for (const video of content.querySelectorAll('video')) {
      const player = toPlayer(video);
      if (player) video.replaceWith(player);
      else video.remove();
    }
  };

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
