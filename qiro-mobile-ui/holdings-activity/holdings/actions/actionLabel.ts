import { HOLDING_ACTION } from '../../../core/holdings/holdingActions.ts';
import type { Translate } from '../../../core/texts/index.ts';
import { line } from '../../../line.ts';

const { VIEW_AGREEMENT, ACCEPT_AGREEMENT } = HOLDING_ACTION;

/** What an action reads as in menus, on buttons and in analytics. */
export function actionLabel(t: Translate, action: string): string {
  const isAgreement = action === VIEW_AGREEMENT || action === ACCEPT_AGREEMENT;
  return isAgreement && !line.downloadsAgreements
    ? t('holdings.actions.VIEW_ACCEPT_AGREEMENT')
    : t.code(`holdings.actions.${action}`);
}
