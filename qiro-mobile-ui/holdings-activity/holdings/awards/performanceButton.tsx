/*
 * Wraps the draw of a field so that an award with a potential value gets a button below the drawn
 * value, which opens the performance dialog. Other awards get the plain result of the draw.
 */
import { IconButton } from '@zek/responsive-common-ui';
import type { Award, PotentialValue } from '#core/holdings/holdingsResources.ts';
import { Picture } from '#core/icons/Picture.ts';
import type { Draw } from '#core/records/field.ts';
import { t } from '#core/texts/index.ts';
import { useShowDialog } from '../dialogs/holdingDialog.ts';
import styles from './performanceButton.module.css';

/** Adds to a target, where the final size of the award is open, a button that shows what it may become. */
export const withPerformanceButton =
  (draw: Draw): Draw<Award> =>
  (value, context, award) =>
    award.potentialValue ? (
      <div className={styles.target} data-testid="rstacked-container">
        {draw(value, context, award)}
        <PerformanceButton potentialValue={award.potentialValue} />
      </div>
    ) : (
      draw(value, context, award)
    );

/**
 * A component of its own, because the draw above is a plain function and may not call the hook for
 * the dialog.
 */
function PerformanceButton({ potentialValue }: { potentialValue: PotentialValue }) {
  const showDialog = useShowDialog();
  return (
    <IconButton
      data-testid="view-button"
      iconSrc={Picture.Eye}
      onClick={() => showDialog({ kind: 'performance', potentialValue })}
    >
      {t('common.button.performance')}
    </IconButton>
  );
}
