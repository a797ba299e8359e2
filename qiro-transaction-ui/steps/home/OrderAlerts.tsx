/*
 * Shows a warning for a blackout and one for an insider, each by its own flag in the order's
 * circumstances, so both can appear.
 */
import { WarningAlert } from '#core/controls/WarningAlert.tsx';
import { useData } from '#core/offer/resources.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';

/** Tells of circumstances that limit what the participant can do now. */
export function OrderAlerts() {
  const { blackoutEnabled, insiderEnabled } = useOrder().circumstances;
  // Without preferences or an end date, year is undefined and the text says "not applicable"
  // instead. [2026, 3, 14] reads 3/14/2026.
  const [year, month, day] = useData('USER_PREFERENCE')?.blackoutEnd ?? [];
  return (
    <>
      {blackoutEnabled && (
        <WarningAlert title={t('transaction.alert.blockout.title')}>
          {t('transaction.alert.blockout.content', {
            0: year ? `${month}/${day}/${year}` : t('common.status.notApplicable'),
          })}
        </WarningAlert>
      )}
      {insiderEnabled && (
        <WarningAlert title={t('transaction.alert.insider.title')}>
          {t('TransactionType.real.tooltipMsg.1')}
        </WarningAlert>
      )}
    </>
  );
}
