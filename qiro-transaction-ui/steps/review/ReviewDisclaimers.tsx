import { escapeValues, SafeContent } from '@zek/responsive-common-ui/safe-content';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { t } from '#core/texts/index.ts';
import type { NamedText } from '#core/worksheet/worksheet.ts';

/** What the service adds to the figures in words. Values are themselves texts, or stand for themselves. */
export const ReviewDisclaimers = ({ disclaimers }: { disclaimers: readonly NamedText[] }) =>
  disclaimers
    .filter(({ name }) => name !== '')
    .map(({ name, isEnabled, values }, index) => {
      const texts = Object.fromEntries(values.map((value, position) => [position, t.code(value)]));
      const filled = isEnabled ? escapeValues(texts) : texts;
      const paragraph = fillPlaceholders(t.code(name, undefined, filled), filled);
      return isEnabled ? (
        <SafeContent key={index} as="p" markup={paragraph} />
      ) : (
        <p key={index}> {paragraph}</p>
      );
    });
