import { IconButton } from '@zek/responsive-common-ui';
import { Picture } from '../../../core/pictures/Picture.ts';
import type { Award } from '../../../core/requests/replies/index.ts';
import { useAppDispatch } from '../../../core/store/mobileStore.ts';
import { updateHoldingsViewPerformanceId } from '../../../core/store/uiActions.ts';
import { useTexts } from '../../../core/texts/index.ts';
import type { Draw } from '../../records/field.ts';
import styles from './performanceButton.module.css';

/** Adds to a target, where the final size of the award is open, a button that shows what it may become. */
export const withPerformanceButton =
  (draw: Draw): Draw<Award> =>
  (value, context, award) =>
    award.potentialValue ? (
      <div className={styles.target} data-testid="rstacked-container">
        {draw(value, context, award)}
        <PerformanceButton awardId={award.id} />
      </div>
    ) : (
      draw(value, context, award)
    );

function PerformanceButton({ awardId }: { awardId: string }) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  return (
    <IconButton
      data-testid="view-button"
      iconSrc={Picture.Eye}
      onClick={() => dispatch(updateHoldingsViewPerformanceId(awardId))}
    >
      {t('common.button.performance')}
    </IconButton>
  );
}
