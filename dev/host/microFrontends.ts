import { lineFolders } from '../build/lineFolders.ts';
import type { Situation } from './situation.ts';

interface MicroFrontend {
  title: string;
  /** The package that it is built from; partner pages have an address instead. */
  folder?: string;
  /** Where it opens by itself. */
  start?: string;
  /** The earlier release had no such page. */
  isOnlyCurrent?: boolean;
  /** The one page of what has neither routes nor release lines. */
  address?: string;
}

/** What the phone can show, by the name that host messages carry. */
export const microFrontends: Readonly<Record<string, MicroFrontend>> = {
  mobileUI: { title: 'Holdings and activity', folder: 'qiro-mobile-ui' },
  transactionUI: { title: 'Transaction', folder: 'qiro-transaction-ui', start: '/start' },
  speedbumpsUI: { title: 'Identity check', folder: 'qiro-speedbumps-ui' },
  forms: { title: 'Forms', folder: 'qiro-forms-ui', isOnlyCurrent: true },
  educationUI: { title: 'Awards education', folder: 'qiro-awards-education-ui', start: '/' },
  yt_sigfig_iframe: { title: 'Guidance', address: '/host-pages/yt_sigfig_iframe.html' },
  fastlink: { title: 'Account linking', address: '/host-pages/fastlink.html' },
  pfm: { title: 'Personal finance', address: '/host-pages/pfm.html' },
};

/** One page of a micro-frontend, such as a wizard in a modal. */
export interface OpenPage {
  appName: string;
  /** The path after "#"; null where the page chooses by itself. */
  route: string | null;
}

/** The address of a page in the chosen release line, live or built; nothing where that line has no such page. */
export function pageAddress(
  { appName, route }: OpenPage,
  { line, pages }: Pick<Situation, 'line' | 'pages'>,
): string | undefined {
  const { folder, address, isOnlyCurrent, start = '' } = microFrontends[appName] ?? {};
  if (!folder || (isOnlyCurrent && line !== 'current')) return address;
  const page =
    pages === 'live'
      ? `${line === 'earlier' ? '/earlier' : ''}/${folder}/entry/index.html`
      : `/dist/${lineFolders[line]}/${folder}/index.html`;
  return `${page}#${route ?? start}`;
}
