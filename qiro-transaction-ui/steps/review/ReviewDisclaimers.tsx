import { escapeMarkup, SafeContent } from '@zek/responsive-common-ui/safe-content';
import { t } from '#core/texts/index.ts';
import { filledText } from '#core/worksheet/filledText.ts';
import type { NamedText } from '#core/worksheet/worksheet.ts';

/**
 * What the service adds to the figures in words. A value can be the key of another text; otherwise it shows as it
 * came.
 */
export const ReviewDisclaimers = ({ disclaimers }: { disclaimers: readonly NamedText[] }) =>
  disclaimers
    .filter(({ name }) => name !== '')
    .map(({ name, isEnabled, values }, index) => {
      const texts = values.map((value) => t.code(value));
      const paragraph = filledText(name, isEnabled ? texts.map(escapeMarkup) : texts);
      return isEnabled ? (
        <SafeContent key={index} as="p" markup={paragraph} />
      ) : (
        <p key={index}> {paragraph}</p>
      );
    });
