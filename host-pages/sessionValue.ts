/** What the phone app wrote into the page's line `name`. */
export function sessionValue(name: string): string {
  const lines = document.querySelector('plaintext')?.textContent.split('\n') ?? [];
  const [value = '', ...others] = lines.flatMap((line) =>
    line.startsWith(`${name}: `) ? [line.slice(name.length + 2)] : [],
  );
  if (others.length > 0) throw new Error(`A value of the phone app holds another "${name}"`);
  return value;
}
