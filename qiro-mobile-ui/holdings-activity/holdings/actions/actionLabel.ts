import type { Translate } from '#core/texts/index.ts';
import { line } from '#line';

/** What an action reads as in menus, on buttons and in analytics. */
export const actionLabel = (t: Translate, action: string): string =>
  line.actionLabels.get(action) ?? t.code(`holdings.actions.${action}`);
