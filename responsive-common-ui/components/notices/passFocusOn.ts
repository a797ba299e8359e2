import { takeLostFocus } from '../takeLostFocus.ts';

/**
 * The `ref` of a panel that goes when its own button is pressed, such as Refresh. The focus then moves to the title of
 * the page or dialog; where there is none yet, what held the panel keeps the focus for the title that comes.
 */
export function passFocusOn(panel: HTMLElement | null): () => void {
  return () => {
    if (!panel?.contains(document.activeElement)) return;
    const { parentElement } = panel;
    const view = panel.closest('dialog') ?? document;
    // By then, what takes the place of the panel is there.
    queueMicrotask(() => {
      const titles = [...view.querySelectorAll('h1')];
      const place = titles.find((title) => title.getClientRects().length > 0) ?? parentElement;
      if (!place) return;
      place.tabIndex = -1;
      place.style.outline = 'none';
      takeLostFocus(place);
    });
  };
}
