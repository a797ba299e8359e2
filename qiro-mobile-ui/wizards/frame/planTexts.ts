import { type ServerTexts, withServerTexts } from '@zek/responsive-common-ui/text';
import { t } from '../texts/index.ts';

/** The keys of texts that plans word themselves, or leave out. */
const PLAN_TEXT = /^(notification|orderentryagreements)\./;

/** The texts of the app, with the plan's own wording first. What only a plan words is empty where it does not. */
export function planTexts(serverTexts: ServerTexts): ReturnType<typeof withServerTexts> {
  const texts = withServerTexts(t, serverTexts);
  return {
    code: (key, fallback = PLAN_TEXT.test(String(key)) ? '' : undefined, values) =>
      texts.code(key, fallback, values),
  };
}
