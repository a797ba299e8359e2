import { SkeletonPreloader } from '../components/loading/SkeletonPreloader.tsx';
import styles from './PersistentBanner.module.css';

/** Stands in the banner's place until it can be shown. */
export function PersistentBannerPreloader({ showTotal = false }: { showTotal?: boolean }) {
  return (
    <div className={styles.banner}>
      <SkeletonPreloader style={{ width: 96, height: 32, borderRadius: 3 }} />
      {showTotal && <SkeletonPreloader style={{ width: 140, height: 32, borderRadius: 3 }} />}
    </div>
  );
}
