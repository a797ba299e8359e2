/*
 * Wraps the draw of a field so that an award with a potential value also offers a way to the
 * performance dialog. One wrapper puts a button below the drawn value, the other a tooltip beside
 * it that contains the same button. Without a potential value neither adds a control, and the
 * value is drawn as before.
 */
import { IconButton, type IconButtonProps, Tooltip } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { asText } from '@zek/responsive-common-ui/records';
import type { Award, PotentialValue } from '#core/holdings/holdingsResources.ts';
import { Picture } from '#core/icons/Picture.ts';
import type { Draw } from '#core/records/field.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { useShowDialog } from '../dialogs/holdingDialog.ts';
import styles from './performance.module.css';

/**
 * The button sets the icon and the click itself, so callers cannot pass them; everything else,
 * such as the test id and the children, goes through to IconButton.
 */
interface PerformanceButtonProps extends Omit<IconButtonProps, 'onClick' | 'iconSrc'> {
  /**
   * Required here, so both wrappers check that the award has one before they render the button.
   */
  potentialValue: PotentialValue;
}

/** Shows what an award may become whose final size is open. */
function PerformanceButton({ potentialValue, ...rest }: PerformanceButtonProps) {
  // Hooks need a component, and a draw is called as a plain function, so the dialog is fetched
  // here and not in the wrappers.
  const showDialog = useShowDialog();
  return (
    <IconButton
      {...rest}
      iconSrc={Picture.Eye}
      onClick={() => showDialog({ kind: 'performance', potentialValue })}
    />
  );
}

/** Puts the button below a target in the details of an award. */
export const withPerformanceButton =
  (draw: Draw): Draw<Award> =>
  (value, context, award) =>
    award.potentialValue ? (
      <div className={styles.target} data-testid="rstacked-container">
        {draw(value, context, award)}
        <PerformanceButton potentialValue={award.potentialValue} data-testid="view-button">
          {t('common.button.performance')}
        </PerformanceButton>
      </div>
    ) : (
      draw(value, context, award)
    );

/** Puts it into a hint beside a target in a listing. */
export const withPerformanceHint =
  (hint: TextKey, draw: Draw<Award> = asText): Draw<Award> =>
  (value, context, award) => (
    <span className={styles.value}>
      {draw(value, context, award)}
      {award.potentialValue && (
        <Tooltip
          width={176}
          horizontalDisplacementFix={-80}
          arrowPosition={158}
          rootMargin="0px 0px -130px"
          content={
            <div className={styles.hint}>
              {t.code(hint)}
              <PerformanceButton potentialValue={award.potentialValue}>
                {t('holdings.tooltip.action.view.performance')}
              </PerformanceButton>
            </div>
          }
        >
          <span className={styles.icon} data-touch-area>
            <img src={Icon.Info} alt="info" />
          </span>
        </Tooltip>
      )}
    </span>
  );
