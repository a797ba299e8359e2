import type { ValueName } from './placeholders.ts';

/** A value of the phone app. At the end of the page, each has a line such as "tab: budget" (see `buildHostPage`). */
export function sessionValue(name: ValueName): string {
  const lines = document.querySelector('plaintext')?.textContent.split('\n') ?? [];
  const [value = '', ...others] = lines.flatMap((line) =>
    line.startsWith(`${name}: `) ? [line.slice(name.length + 2)] : [],
  );
  if (others.length > 0) throw new Error(`A value of the phone app holds another "${name}"`);
  return value;
}
