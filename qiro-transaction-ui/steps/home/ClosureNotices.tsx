/*
 * Shows one warning where the wizard is switched off and one where a tax form is needed. Both can
 * appear together, and with neither nothing is rendered. The caller passes in the result of
 * useClosures.
 */
import type { CSSProperties } from 'react';
import { WarningAlert } from '#core/controls/WarningAlert.tsx';
import type { useClosures } from '#core/offer/closures.ts';
import { t } from '#core/texts/index.ts';

export interface ClosureNoticesProps {
  closures: ReturnType<typeof useClosures>;
  /**
   * Replaces the default margin as a whole; the two are not merged.
   */
  style?: CSSProperties;
}

/** Tells why nothing can be transacted. */
export function ClosureNotices({ closures, style = { margin: '16px 16px 0' } }: ClosureNoticesProps) {
  return (
    <>
      {closures.isSwitchedOff && (
        <WarningAlert title={t('ios.wizard.disable.notification.title')} style={style}>
          {t('ios.wizard.disable.notification.content')}
        </WarningAlert>
      )}
      {closures.needsTaxForm && (
        <WarningAlert title={t('wtax.form.notification.title')} style={style}>
          {t('wtax.form.notification.content')}
        </WarningAlert>
      )}
    </>
  );
}
