type Handler = (...values: never[]) => void;

/** Calls what was registered for an event. An event's name may end in "." and a name for the handler. */
export class Dispatcher {
  readonly #handlers = new Map<string, Map<string, Handler>>();

  /** A handler replaces the one of the same name. */
  on(event: string, handler: Handler): void {
    const [type = '', name = ''] = event.split('.');
    this.#handlers.set(type, new Map(this.#handlers.get(type)).set(name, handler));
  }

  /** Takes away all handlers of a name. */
  off(name: string): void {
    for (const handlers of this.#handlers.values()) handlers.delete(name);
  }

  call(type: string, receiver: unknown, ...values: unknown[]): void {
    for (const handler of this.#handlers.get(type)?.values() ?? [])
      handler.apply(receiver, values as never[]);
  }
}
