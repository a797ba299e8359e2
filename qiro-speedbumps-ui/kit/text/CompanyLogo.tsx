import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { readingStop } from '../readingStop.ts';
import styles from './CompanyLogo.module.css';

export interface CompanyLogoProps {
  /** The address of the logo. */
  image?: string;
  isLoading?: boolean;
  dataTestId?: string;
}

/** A company's logo, fitted into the same box whatever its proportions. */
export function CompanyLogo({ image, isLoading = false, dataTestId }: CompanyLogoProps) {
  if (isLoading) {
    return <SkeletonPreloader style={{ width: 88, height: 32, borderRadius: 4 }} />;
  }
  return (
    <div className={styles.box} data-testid={dataTestId}>
      <img className={styles.logo} src={image} alt="company logo" {...readingStop} />
    </div>
  );
}
