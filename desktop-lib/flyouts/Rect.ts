/** Where an anchor stands, read anew whenever somebody asks. */
export class Rect {
  /** Tells a flyout whether it got another anchor. */
  readonly id = `${Math.round(Math.random() * 1000)}::${Date.now()}`;
  readonly #read: () => DOMRect;

  constructor(read: () => DOMRect = () => new DOMRect()) {
    this.#read = read;
  }

  /** In the viewport. */
  get native(): DOMRect {
    return this.#read();
  }

  get size() {
    const { width, height } = this.native;
    return { width, height };
  }

  /** The top left corner on the page. `x` is the vertical one: callers rely on it. */
  get position() {
    const { documentElement, body } = document;
    const { top, left } = this.native;
    return {
      x: top + (documentElement.scrollTop || body.scrollTop),
      y: left + (documentElement.scrollLeft || body.scrollLeft),
    };
  }
}
