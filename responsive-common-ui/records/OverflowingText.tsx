import { Icon } from '../components/icon/Icon.ts';
import { ROverflowTooltip } from '../components/renderers/ROverflowTooltip.tsx';
import styles from './OverflowingText.module.css';

interface OverflowingTextProps {
  value: string | number | null;
}

/** A text on one line; where it is cut, an information symbol beside it shows the whole. */
export function OverflowingText({ value }: OverflowingTextProps) {
  return (
    <ROverflowTooltip
      value={value}
      style={{ font: 'inherit' }}
      horizontalDisplacementFix={4}
      wrapperStyle={{ gap: 4, alignItems: 'center' }}
    >
      <span className={styles.icon} data-touch-area>
        <img src={Icon.Info} alt="info-icon" />
      </span>
    </ROverflowTooltip>
  );
}
