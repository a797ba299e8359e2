import { readRecordIfAny } from '@zek/responsive-common-ui/resources';
import { platformSettingCodes } from '@zek/responsive-common-ui/settings';
import { listOf, post } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { createAppResources } from '#core/resources.ts';

/** What several wizards ask for. */
export const { loadAhead: loadSharedResource, useResource: useSharedResource } = createAppResources({
  /** The wording of the company's plan, by key. */
  LANGUAGE_PROPERTIES: {
    request: (texts: { keys: readonly string[]; keyPrefixes: readonly string[]; language: string }) =>
      post(`${prefix.properties}/properties`, texts),
    read: (reply: unknown) => readRecordIfAny(reply),
    initial: {},
    isAlwaysFresh: true,
  },
  /** Those of the codes that are switched on. */
  PLATFORM_SETTINGS: listOf(
    ({ codes }: { codes: readonly number[] }) => platformSettingCodes.request(prefix.platformServices, codes),
    platformSettingCodes.read,
  ),
});

const textsWith = (keyPrefixes: readonly string[]) => ({ keys: [], keyPrefixes, language: 'en' });

/** The texts that the plan words itself, with these prefixes. */
export const useServerTexts = (...keyPrefixes: readonly string[]) =>
  useSharedResource('LANGUAGE_PROPERTIES', textsWith(keyPrefixes));

export const loadServerTexts = (...keyPrefixes: readonly string[]) =>
  loadSharedResource('LANGUAGE_PROPERTIES', textsWith(keyPrefixes));
