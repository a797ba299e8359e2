import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { t } from '#core/texts/index.ts';

/** A text that the service names, with each value in its place: some texts write it as "%{0}", others as "{0}". */
export function filledText(name: string, values: readonly string[], fallback?: string): string {
  const places = Object.fromEntries(values.entries());
  return fillPlaceholders(t.code(name, fallback, places), places);
}
