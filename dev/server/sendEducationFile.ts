/*
 * Answers requests for pictures, advisor portraits and contact cards, and hands other requests on.
 * It must run before `sendCompanyLogo`, which ends unmatched paths under /DRAVWebApp with a 404.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { advisorCard, advisorPortrait } from '../services/education/advisor.ts';
import { drawPicture } from '../services/education/drawPicture.ts';
import { sendFile } from './sendFile.ts';

/** Sends the files that articles and advisors name: pictures, portraits and contact cards. */
export function sendEducationFile(
  { url = '' }: IncomingMessage,
  response: ServerResponse,
  next: () => void,
): void {
  const { pathname, searchParams } = new URL(url, 'http://files');
  const [, folder, file = ''] =
    /^\/(education-content\/images|DRAVWebApp\/advisors)\/([\w-]+\.svg)$/.exec(pathname) ?? [];
  // A path that the pattern does not match leaves `folder` undefined and `file` empty, so the
  // result of `drawPicture('')` decides whether the later branches run.
  const picture = folder?.startsWith('DRAV') ? advisorPortrait(file) : drawPicture(file);
  const card = searchParams.get('fileName');
  if (picture) sendFile(response, file, picture);
  else if (pathname === '/DRAVWebApp/downloadFile.do' && card) sendFile(response, card, advisorCard(card));
  else next();
}
