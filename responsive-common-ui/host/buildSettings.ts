declare const __BUILD_SETTINGS__: Readonly<Record<string, string>>;

/** The value that a deployment set for `name` when the page was built, or nothing. */
export function buildSetting(name: string): string | undefined {
  return __BUILD_SETTINGS__[name] || undefined;
}
