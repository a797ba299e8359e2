/*
 * Shows the dialog that comes after a modelled order. With canPlace it offers finishing or
 * placing, the latter as the primary button; without it, it lists reasons and leaves finishing as
 * the one, primary button. A press only closes the dialog with 'finish' or 'place': acting on that
 * word is left to whoever opened it.
 */
import { buildComponentClickAnalytics } from '@zek/adobe-analytics';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useCloseDialog } from '#core/dialogs/useCloseDialog.ts';
import { line } from '#line';
import styles from './InstructionsDialog.module.css';
import { type TextKey, t } from './placingTexts.ts';

/**
 * Shown together, a paragraph for each in this order; the list is not narrowed to the reason that
 * applies. The keys also serve as React keys, so none may occur twice.
 */
const REASONS: readonly TextKey[] = [
  'review.PlaceOrder.model.disclam.place.order.disallowed1',
  'review.PlaceOrder.model.disclam.place.order.disallowed2',
  'review.PlaceOrder.model.disclam.place.order.disallowed3',
  'review.PlaceOrder.model.disclam.place.order.disallowed4',
];

/** Asks whether a model is all that was wanted. It answers with "finish" or "place". */
export function ModelDialog({ canPlace }: { canPlace: boolean }) {
  const close = useCloseDialog();
  // Without canPlace the finish button carries no marks, even where line.reportsSteps is on.
  const marksOf = (label: TextKey) =>
    line.reportsSteps && canPlace
      ? buildComponentClickAnalytics({
          componentName: t('adobe:analytics.modeling.exercise.overlay'),
          clickName: t('adobe:analytics.click.on', { name: t(label).toLowerCase() }),
        })
      : {};
  return (
    <div className={styles.dialog}>
      <div id={DIALOG_TITLE} className={styles.title}>
        {t('review.PlaceOrder.model.placeOrder')}
      </div>
      <div id={DIALOG_TEXT}>
        {canPlace ? (
          <p>{t('review.PlaceOrder.model.disclam')}</p>
        ) : (
          REASONS.map((reason) => <p key={reason}>{t(reason)}</p>)
        )}
      </div>
      <WizardButton
        primary={!canPlace}
        className={styles.button}
        {...marksOf('button.finishmodel')}
        onClick={() => close('finish')}
      >
        {t('button.finishmodel')}
      </WizardButton>
      {canPlace && (
        <WizardButton
          primary
          className={styles.button}
          {...marksOf('button.placeorder')}
          onClick={() => close('place')}
        >
          {t('button.placeorder')}
        </WizardButton>
      )}
    </div>
  );
}
