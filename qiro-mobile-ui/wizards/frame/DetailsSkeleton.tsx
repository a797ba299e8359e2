import { SkeletonPreloader } from '@zek/responsive-common-ui';
import styles from './DetailsSkeleton.module.css';
import { WizardSpacer } from './WizardSpacer.tsx';

const ROWS = 8;
const BARS = 3;

/** As uneven as the words of a text. */
const widthOf = (index: number) => 40 + ((index * 37) % 100);

/** Stands in for a grant's key facts and its agreement while they load. */
export const DetailsSkeleton = () => (
  <>
    <div className={styles.details}>
      {[80, 100, 150, 120, 110].map((width) => (
        <SkeletonPreloader key={width} style={{ width, height: 22 }} />
      ))}
    </div>
    <WizardSpacer />
    <div className={styles.text}>
      {Array.from({ length: ROWS }, (_, row) => (
        <div key={row} className={styles.line}>
          {Array.from({ length: BARS }, (_bar, bar) => (
            <SkeletonPreloader key={bar} style={{ width: widthOf(row * BARS + bar), height: 22 }} />
          ))}
        </div>
      ))}
    </div>
  </>
);
