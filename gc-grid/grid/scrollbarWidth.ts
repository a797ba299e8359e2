/** The room that a scroll bar takes. Chrome on a Mac also calls itself Safari. */
export function getScrollbarWidth(): number {
  const { platform, userAgent } = navigator;
  return platform === 'MacIntel' && userAgent.includes('Safari') && !userAgent.includes('Chrome') ? 15 : 17;
}
