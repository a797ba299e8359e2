/** A page as it looked when it was left: nothing in it can be used, focused or found by its test id. */
export interface PagePicture {
  page: HTMLElement;
  /** How far its parts were scrolled. A copy can be scrolled only once it is on the page. */
  scrolled: readonly { box: Element; top: number }[];
}

/** How long the classes of the page style are on; the slide itself takes 250 ms. */
const SLIDE_TIME = 300;

export function takePicture(page: HTMLElement): PagePicture {
  const copy = page.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.ariaHidden = 'true'; // For web views that don't know the former.
  copy.classList.remove('stack-enter', 'stack-enter-active');
  const copies = copy.querySelectorAll('*');
  for (const element of copies) {
    element.removeAttribute('id');
    element.removeAttribute('data-testid');
  }
  const scrolled = Array.from(page.querySelectorAll('*'), ({ scrollTop }) => scrollTop).flatMap(
    (top, index) => {
      const box = copies[index];
      return top && box ? [{ box, top }] : [];
    },
  );
  return { page: copy, scrolled };
}

/** Lets a new page slide in while the picture of the last one slides out. The page style has the movements. */
export function slidePages(entering: HTMLElement, { page: leaving, scrolled }: PagePicture): void {
  entering.after(leaving);
  for (const { box, top } of scrolled) box.scrollTop = top;

  entering.classList.add('stack-enter');
  leaving.classList.add('stack-exit');
  entering.getBoundingClientRect(); // Draws the start of the movement. Without it, nothing would move.
  entering.classList.add('stack-enter-active');
  leaving.classList.add('stack-exit-active');
  setTimeout(() => {
    entering.classList.remove('stack-enter', 'stack-enter-active');
    leaving.remove();
  }, SLIDE_TIME);
}
