// Stands in for the hosted video player and the layer of interactive videos on it. A page loads this file as a
// plain script: it exports nothing and puts `bc` and `reloadWirewax` on the window, as they do.
(() => {
  type Handler = (event: { type: string; target: HTMLElement }, detail?: { data: unknown }) => void;

  interface Film {
    name: string;
    /** In seconds. */
    duration: number;
    scenes: string[];
  }

  const FILMS: Record<string, Film> = {
    'restricted-stock': {
      name: 'Restricted Stock in Two Minutes',
      duration: 120,
      scenes: ['Your company grants you 100 shares.', 'You stay. They vest.', 'Taxes are paid.', 'Yours!'],
    },
    'keep-or-sell': {
      name: 'Keep or Sell?',
      duration: 90,
      scenes: ['Would you buy these shares today?', 'Yes: keep them.', 'No: sell them.'],
    },
    'quick-sale': { name: 'The Quick Sale', duration: 60, scenes: ['Buy at $85.', 'Sell at $100.'] },
    'ten-words': { name: 'Ten Words', duration: 480, scenes: ['Grant.', 'Vest.', 'Exercise.'] },
  };

  const STYLE = `
    .stand-in-player { position: relative; display: grid; min-height: 48px; overflow: hidden;
      background: #16342b; color: #fff; font: 16px/1.4 sans-serif; }
    .vjs-fullscreen { position: fixed; inset: 0; z-index: 9; }
    .stand-in-player p { place-self: center; margin: 0; padding: 24px 16px 64px; text-align: center; }
    .stand-in-player div { position: absolute; inset: auto 0 0; display: flex; gap: 8px; padding: 4px;
      background: #0008; }
    .stand-in-player button { min-width: 44px; height: 44px; border: 0; background: none; color: inherit;
      font: inherit; }
    .stand-in-player input { flex: 1; min-width: 0; }`;

  const players = new WeakMap<HTMLElement, ReturnType<typeof createPlayer>>();

  function createPlayer(element: HTMLElement) {
    // An unknown video id gets a film of 30 seconds with one scene.
    const film = FILMS[element.dataset.videoId ?? ''] ?? { name: 'Film', duration: 30, scenes: ['A film.'] };
    const handlers = new Map<string, Handler[]>();
    const tell = (type: string, data?: unknown) => {
      // Only `undefined` leaves the detail out, so the `false` of 'VEX_NORMAL_SCREEN' still
      // arrives, as `{ data: false }`.
      for (const handler of handlers.get(type) ?? [])
        handler({ type, target: element }, data === undefined ? undefined : { data });
    };

    const scene = document.createElement('p');
    const play = document.createElement('button');
    const time = document.createElement('input');
    const full = document.createElement('button');
    const bar = document.createElement('div');
    Object.assign(time, { type: 'range', min: '0', max: String(film.duration), value: '0' });
    time.setAttribute('aria-label', 'Time');
    play.type = full.type = 'button';
    full.textContent = '\u26F6';
    full.setAttribute('aria-label', 'Full screen');
    bar.append(play, time, full);
    element.classList.add('stand-in-player');
    element.replaceChildren(scene, bar);

    let clock: ReturnType<typeof setInterval> | undefined;
    const draw = () => {
      // A film of 120 seconds with four scenes gives floor(0.375 * 4) = 1 at 45 seconds, the
      // second scene. At 120 it gives 4, which the next line caps at 3.
      const place = Math.floor((Number(time.value) / film.duration) * film.scenes.length);
      scene.textContent = film.scenes[Math.min(place, film.scenes.length - 1)] ?? '';
      play.textContent = clock ? 'II' : '\u25B6';
      play.setAttribute('aria-label', clock ? 'Pause' : 'Play');
    };
    const pause = () => {
      clearInterval(clock);
      // `draw` and the button take a set `clock` to mean that the film plays, so clearing the
      // interval is not enough.
      clock = undefined;
      tell('pause');
      tell('VEX_PAUSE', 'pause');
    };
    const start = () => {
      clock = setInterval(() => {
        // Setting the value from a script fires neither `input` nor `change`, so a tick is not
        // told as a jump. The slider also holds the value at its `max`.
        time.value = String(Number(time.value) + 1);
        // Also stops once the element has left the document, where nobody could press pause and
        // the interval would run on.
        if (!element.isConnected || Number(time.value) >= film.duration) pause();
        // Comes after a possible `pause`, so that the button turns back to 'Play' at the end.
        draw();
      }, 1000);
      tell('play');
      tell('VEX_PLAY', 'play');
    };
    play.onclick = () => {
      if (clock) pause();
      else start();
      draw();
    };
    time.oninput = draw;
    // `input` fires all through a drag and `change` when it is let go, so handlers hear of one
    // jump.
    time.onchange = () => {
      tell('seeked');
      tell('VEX_TIMELINE_JUMP', Number(time.value));
    };
    full.onclick = () => {
      const isFull = element.classList.toggle('vjs-fullscreen');
      tell('fullscreenchange');
      tell(isFull ? 'VEX_FULLSCREEN' : 'VEX_NORMAL_SCREEN', isFull);
    };
    draw();

    return {
      mediainfo: { name: film.name, duration: film.duration },
      on: (type: string, handler: Handler) => {
        // Makes a new list instead of adding to the old, so a handler added while `tell` runs
        // waits for the next event.
        handlers.set(type, [...(handlers.get(type) ?? []), handler]);
      },
      ready: (handler: () => void) => {
        // Runs after the caller's code is done. The handler goes first, so what it registers for
        // 'loadedmetadata' is still told.
        setTimeout(() => {
          handler();
          tell('loadedmetadata');
        });
      },
    };
  }

  /** Makes a player of an element, once. */
  function bc(element: HTMLElement) {
    // A second call for an element returns the same player, with its handlers and place kept.
    const player = players.get(element) ?? createPlayer(element);
    players.set(element, player);
    return player;
  }

  const style = document.createElement('style');
  style.textContent = STYLE;
  document.head.append(style);
  Object.assign(window, { bc, reloadWirewax: () => {} });
  // Covers the elements present now; one added later needs a call to `bc`.
  for (const element of document.querySelectorAll<HTMLElement>('video-js')) bc(element);
})();
