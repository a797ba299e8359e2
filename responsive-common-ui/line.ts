/** What a release of the kit can do, by name. Controls ask for an ability, never for a version. */
export interface KitLine {
  /** Selects the token values in tokens.css. */
  tokens: '2.4.0' | '1.3.0' | '1.2.0';
}

export const kit240: KitLine = { tokens: '2.4.0' };

/** The release that this page draws with. */
export let kitLine = kit240;

/** Called once, before anything is drawn. */
export function startKitLine(line: KitLine): void {
  kitLine = line;
  document.documentElement.dataset.kit = line.tokens;
}
