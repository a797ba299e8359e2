/*
 * Wraps the draw of a field so that an award with a potential value gets an info icon beside the
 * value. Its tooltip shows a text and a button that opens the performance dialog. Without a draw
 * of its own, the value is shown as plain text.
 */
import { IconButton, Tooltip } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { asText } from '@zek/responsive-common-ui/records';
import type { Award, PotentialValue } from '#core/holdings/holdingsResources.ts';
import { Picture } from '#core/icons/Picture.ts';
import type { Draw } from '#core/records/field.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { useShowDialog } from '../dialogs/holdingDialog.ts';
import styles from './performanceHint.module.css';

/** Adds to a value, where the final size of the award is open, a hint that leads to what it may become. */
export const withPerformanceHint =
  (hint: TextKey, draw: Draw<Award> = asText): Draw<Award> =>
  (value, context, award) => (
    <span className={styles.value}>
      {draw(value, context, award)}
      {award.potentialValue && (
        <PerformanceHint potentialValue={award.potentialValue} text={context.t.code(hint)} />
      )}
    </span>
  );

/**
 * Receives the text already looked up, since the context with its translations is at hand only in
 * the draw.
 */
function PerformanceHint({ potentialValue, text }: { potentialValue: PotentialValue; text: string }) {
  // Called in a component and not in the draw, which is a plain function and runs the hint only
  // for some awards.
  const showDialog = useShowDialog();
  return (
    <Tooltip
      width={176}
      horizontalDisplacementFix={-80}
      arrowPosition={158}
      rootMargin="0px 0px -130px"
      content={
        <div className={styles.hint}>
          {text}
          <IconButton onClick={() => showDialog({ kind: 'performance', potentialValue })}>
            <img src={Picture.Eye} alt="view transaction" aria-hidden />
            {t('holdings.tooltip.action.view.performance')}
          </IconButton>
        </div>
      }
    >
      <span className={styles.icon} data-touch-area>
        <img src={Icon.Info} alt="info" />
      </span>
    </Tooltip>
  );
}
