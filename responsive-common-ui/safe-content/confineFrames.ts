/** What another site may do in its frame: run and open windows, but never lead this page away. */
const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';

/** Keeps the frames of other secure sites, each in a sandbox. One of this site could get out of it. */
export function confineFrames(content: DocumentFragment): void {
  for (const frame of content.querySelectorAll('iframe')) {
    const isOfOtherSite =
      frame.src.startsWith('https:') && !frame.src.startsWith(`${window.location.origin}/`);
    if (isOfOtherSite) frame.setAttribute('sandbox', ALLOWED);
    else frame.remove();
  }
}
