/**
 * Looks at an open page as a participant does, and names what they would stumble over: controls that a thumb cannot
 * reach, and texts that lie over each other. The function stands alone, since it runs in the page.
 */
export function findFaults(): string[] {
  const CONTROLS =
    'a[href], button, input, select, textarea, summary, [role=button], [role=link], [tabindex="0"]';
  const nameOf = (element: Element) => {
    const label = element.getAttribute('aria-label') || element.textContent?.trim() || element.id;
    return `${element.localName} "${label.slice(0, 40)}"`;
  };
  /** What only screen readers find has a box of one pixel around it. */
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.closest('[inert], [aria-hidden=true]') &&
    element.parentElement?.offsetWidth !== 1;
  const dialogs = document.querySelectorAll('dialog:modal');
  // What an open tooltip covers is in reach again after a tap anywhere.
  const view: ParentNode =
    dialogs[dialogs.length - 1] ?? document.querySelector('[data-tooltip]') ?? document;

  /** Scrolls as a thumb can: up and down where a place scrolls, and along what scrolls no other way. */
  function bringIntoView(element: Element) {
    for (let place = element.parentElement; place; place = place.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(place);
      const isPage = place === document.documentElement;
      const box = element.getBoundingClientRect();
      const frame = isPage ? new DOMRect() : place.getBoundingClientRect();
      const top = box.top + box.height / 2 - frame.top - place.clientHeight / 2;
      const left = box.left + box.width / 2 - frame.left - place.clientWidth / 2;
      if (isPage || overflowY === 'auto') place.scrollBy({ top, behavior: 'instant' });
      else if (overflowX === 'auto') place.scrollBy({ left, behavior: 'instant' });
    }
  }

  /** A tap on a label is one on its control. */
  const isHit = (control: Element, { left, top, width, height }: DOMRect) =>
    [0.5, 0.2, 0.8].some((across) =>
      [0.5, 0.2, 0.8].some((down) => {
        const hit = document.elementFromPoint(left + width * across, top + height * down);
        const label = hit?.closest('label');
        return hit && (control.contains(hit) || (label && label.control === control));
      }),
    );

  function isWithinReach(control: Element) {
    bringIntoView(control);
    const isLeftOrRight = ({ left, right }: DOMRect) => left < -1 || right > innerWidth + 1;
    const boxes = Array.from(control.getClientRects());
    return boxes.some((box) => box.width > 0 && !isLeftOrRight(box) && isHit(control, box));
  }

  /** Where the letters of a text stand, without the room above and below them. */
  function readTexts() {
    const walker = document.createTreeWalker(view, NodeFilter.SHOW_TEXT);
    const texts: { parent: Element; box: DOMRect }[] = [];
    for (let text = walker.nextNode(); text; text = walker.nextNode()) {
      const parent = text.parentElement;
      if (!parent || !text.textContent?.trim() || !isShown(parent)) continue;
      const range = document.createRange();
      range.selectNodeContents(text);
      for (const { left, top, width, height } of range.getClientRects()) {
        texts.push({ parent, box: new DOMRect(left, top + height * 0.25, width, height * 0.5) });
      }
    }
    return texts;
  }

  const isOpaque = (element: Element) =>
    !/^rgba\(.*, 0(\.\d+)?\)$/.test(getComputedStyle(element).backgroundColor);

  /** Whether both texts can be seen at a point: neither lies below something, or is cut off there. */
  function areBothSeen(one: Element, other: Element, x: number, y: number) {
    const pile = document.elementsFromPoint(x, y);
    const depths = [pile.indexOf(one), pile.indexOf(other)];
    if (depths.includes(-1)) return false;
    const lower = one === pile[Math.max(...depths)] ? one : other;
    return !pile
      .slice(0, Math.max(...depths))
      .some((element) => !element.contains(lower) && isOpaque(element));
  }

  function findOverlaps() {
    const texts = readTexts().sort((one, other) => one.box.top - other.box.top);
    return texts.flatMap(({ parent, box }, index) => {
      const faults: string[] = [];
      for (const other of texts.slice(index + 1)) {
        if (other.box.top >= box.bottom - 1) break;
        const left = Math.max(box.left, other.box.left);
        const right = Math.min(box.right, other.box.right);
        const middle = (Math.max(box.top, other.box.top) + Math.min(box.bottom, other.box.bottom)) / 2;
        if (
          parent !== other.parent &&
          right - left > 1 &&
          areBothSeen(parent, other.parent, (left + right) / 2, middle)
        )
          faults.push(`${nameOf(parent)} overlaps ${nameOf(other.parent)}`);
      }
      return faults;
    });
  }

  /** Nothing scrolls to what stands before its beginning, as a centred text does that is too long. */
  function isCutOff({ parent, box }: { parent: Element; box: DOMRect }) {
    for (let place = parent.parentElement; place; place = place.parentElement) {
      const { overflowY } = getComputedStyle(place);
      if (overflowY === 'auto' || overflowY === 'scroll')
        return box.top + place.scrollTop < place.getBoundingClientRect().top - 1;
    }
    return false;
  }

  const cutOff = readTexts()
    .filter(isCutOff)
    .map(({ parent }) => `${nameOf(parent)} is cut off`);
  const overlaps = findOverlaps();
  const lost = Array.from(view.querySelectorAll(CONTROLS))
    .filter((control) => !control.matches(':disabled') && isShown(control) && !isWithinReach(control))
    .map((control) => `${nameOf(control)} is out of reach`);
  return [...cutOff, ...overlaps, ...lost];
}

/** Names where the focus is if it is of no use there to a participant who has just opened something. */
export function findLostFocus(): string[] {
  const { activeElement, body } = document;
  const dialogs = document.querySelectorAll('dialog:modal');
  const dialog = dialogs[dialogs.length - 1] ?? body;
  const isUseful = activeElement && activeElement !== body && dialog.contains(activeElement);
  return isUseful && activeElement.checkVisibility({ visibilityProperty: true })
    ? []
    : [`The focus is at ${activeElement?.localName} "${activeElement?.textContent?.trim().slice(0, 40)}"`];
}
