import { SpinnerIcon } from '@zek/responsive-common-ui';
import { useAppSelector } from '#core/state.ts';
import styles from './DownloadVeil.module.css';

/** Covers the screen while a grant's agreement is on its way. */
export function DownloadVeil() {
  const isDownloading = useAppSelector(({ resources }) =>
    Object.values(resources.GET_OGC_AGREEMENT_FILE ?? {}).some(({ isLoading }) => isLoading),
  );
  return (
    isDownloading && (
      <div className={styles.veil} data-testid="ogc-agreement-loader">
        <SpinnerIcon />
      </div>
    )
  );
}
