import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import type { MouseEvent } from 'react';
import { tellPhone } from '#core/general/phone.ts';
import { line } from '#line';

/** The address of the tapped link. The page itself never follows it: the wizard would be gone. */
function takeLink(event: MouseEvent): string | null {
  event.preventDefault();
  const link = event.target instanceof Element ? event.target.closest('a[href]') : null;
  return link?.getAttribute('href') ?? null;
}

/** A link in the agreement names a file of the plan, which the phone app shows. */
export function openAgreementFile(event: MouseEvent): void {
  const fileId = takeLink(event)?.split('vplnId=')[1];
  if (!fileId) return;
  const url = `/agreements/file/${fileId}`;
  tellPhone('openFile', line.marksOpenedFiles ? { url, external: false } : { url });
}

/** A link in the text below the agreement leads to a web page. */
export function openAgreementLink(event: MouseEvent): void {
  const url = safeAddress(takeLink(event) ?? '');
  if (url) tellPhone('url', { url, external_browser: false });
}
