/**
 * Looks at an open page as a participant does, and names what they would stumble over: controls that a thumb cannot
 * reach, texts that lie over each other, and dialogs without a name. The function stands alone, since it runs in the
 * page.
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
  function bringIntoView(element: Element, read = () => element.getBoundingClientRect()) {
    for (let place = element.parentElement; place; place = place.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(place);
      const isPage = place === document.documentElement;
      const box = read();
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

  interface TextLine {
    parent: Element;
    box: DOMRect;
    /** Where the line is now. */
    read: () => DOMRect;
  }

  /** Where the letters of each line stand, without the room above and below them. */
  function readTexts() {
    const walker = document.createTreeWalker(view, NodeFilter.SHOW_TEXT);
    const lines: TextLine[] = [];
    for (let text = walker.nextNode(); text; text = walker.nextNode()) {
      const parent = text.parentElement;
      if (!parent || !text.textContent?.trim() || !isShown(parent)) continue;
      const range = document.createRange();
      range.selectNodeContents(text);
      for (let index = 0; index < range.getClientRects().length; index++) {
        const read = () => {
          const { left, top, width, height } = range.getClientRects()[index] ?? new DOMRect();
          return new DOMRect(left, top + height * 0.2, width, height * 0.6);
        };
        lines.push({ parent, box: read(), read });
      }
    }
    return lines;
  }

  const isOpaque = (element: Element) =>
    !/^rgba\(.*, 0(\.\d+)?\)$/.test(getComputedStyle(element).backgroundColor);

  /** Whether both texts can be seen where they meet: neither lies below something, or is cut off there. */
  function areBothSeen(one: TextLine, other: TextLine) {
    bringIntoView(other.parent, other.read);
    const [box, otherBox] = [one.read(), other.read()];
    const pile = document.elementsFromPoint(
      (Math.max(box.left, otherBox.left) + Math.min(box.right, otherBox.right)) / 2,
      (Math.max(box.top, otherBox.top) + Math.min(box.bottom, otherBox.bottom)) / 2,
    );
    const depths = [pile.indexOf(one.parent), pile.indexOf(other.parent)];
    if (depths.includes(-1)) return false;
    const lower = pile[Math.max(...depths)] ?? null;
    return !pile
      .slice(0, Math.max(...depths))
      .some((element) => !element.contains(lower) && isOpaque(element));
  }

  function findOverlaps() {
    const texts = readTexts().sort((one, other) => one.box.top - other.box.top);
    return texts.flatMap((text, index) => {
      const faults: string[] = [];
      for (const other of texts.slice(index + 1)) {
        if (other.box.top >= text.box.bottom - 1) break;
        const shared = Math.min(text.box.right, other.box.right) - Math.max(text.box.left, other.box.left);
        if (text.parent !== other.parent && shared > 1 && areBothSeen(text, other))
          faults.push(`${nameOf(text.parent)} overlaps ${nameOf(other.parent)}`);
      }
      return faults;
    });
  }

  /** Nothing scrolls to what stands before its beginning, as a centred text does that is too long. */
  function isCutOff({ parent, box }: TextLine) {
    for (let place = parent.parentElement; place; place = place.parentElement) {
      const { overflowY } = getComputedStyle(place);
      if (overflowY === 'auto' || overflowY === 'scroll')
        return box.top + place.scrollTop < place.getBoundingClientRect().top - 1;
    }
    return false;
  }

  /** Letters that are too large for their button lie over its neighbours. */
  function isTooLarge({ parent, box }: TextLine) {
    const button = parent.closest('button')?.getBoundingClientRect();
    return button && (box.top < button.top - 1 || box.bottom > button.bottom + 1);
  }

  const cutOff = readTexts()
    .filter((text) => isCutOff(text) || isTooLarge(text))
    .map(({ parent }) => `${nameOf(parent)} has no room`);
  const overlaps = findOverlaps();
  const lost = Array.from(view.querySelectorAll(CONTROLS))
    .filter((control) => !control.matches(':disabled') && isShown(control) && !isWithinReach(control))
    .map((control) => `${nameOf(control)} is out of reach`);
  const nameless = Array.from(document.querySelectorAll('dialog[open], [role=dialog]'))
    .filter((dialog) => {
      const titles = (dialog.getAttribute('aria-labelledby') ?? '').split(' ');
      return ![dialog.ariaLabel, ...titles.map((id) => document.getElementById(id)?.textContent)].some(
        Boolean,
      );
    })
    .map((dialog) => `${dialog.textContent?.trim().slice(0, 40)}… is a dialog without a name`);
  return [...cutOff, ...overlaps, ...lost, ...nameless];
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
