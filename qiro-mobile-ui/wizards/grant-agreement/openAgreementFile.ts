import type { MouseEvent } from 'react';
import { tellPhone } from '#core/requests/phone.ts';
import { line } from '#line';

/** Has the phone app show a file of the plan, where the tapped link of an agreement names one. */
export function openAgreementFile(event: MouseEvent): void {
  const link = event.target instanceof Element ? event.target.closest('a[href]') : null;
  const fileId = link?.getAttribute('href')?.split('vplnId=')[1];
  if (!fileId) return;
  event.preventDefault();
  const url = `/agreements/file/${fileId}`;
  tellPhone('openFile', line.marksOpenedFiles ? { url, external: false } : { url });
}
