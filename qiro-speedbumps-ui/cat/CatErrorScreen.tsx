/*
 * Covers the view with an alert when the flow cannot go on, and leaves recovery to its caller:
 * each handler passed in brings its own button.
 */
import { Button } from '../kit/index.ts';
import styles from './CatErrorScreen.module.css';
import { CloseButton } from './CloseButton.tsx';
import { errorPicture } from './pictures.ts';
import { ScreenTitle } from './ScreenTitle.tsx';
import { t } from './texts.ts';

/**
 * The flow passes only handleRefresh when the countries fail, and its submission's reset as both
 * handlers when a submission fails.
 */
export interface CatErrorScreenProps {
  /** Without it there is no "Try Again". */
  handleRefresh?: () => void;
  /** Without it there is no cross. */
  handleClose?: () => void;
}

/** Says, over the whole view, that a request has failed. */
export function CatErrorScreen({ handleRefresh, handleClose }: CatErrorScreenProps) {
  // The alert role lets screen readers announce the text as it appears. The picture has an empty
  // alt because it adds nothing to that text.
  return (
    <div className={styles.backdrop}>
      <div className={styles.box} role="alert">
        {handleClose && (
          <div className={styles.header} data-testid="error-header">
            <CloseButton onClick={handleClose} />
          </div>
        )}
        <img src={errorPicture} alt="" />
        <ScreenTitle className={styles.title} data-testid="error-title">
          {t('cr:error.title')}
        </ScreenTitle>
        <p className={styles.subtitle} data-testid="error-subtitle">
          {t('cr:error.subtitle')}
        </p>
        {handleRefresh && (
          <Button text={t('try.again')} dataTestId="error-refresh-btn" onClick={handleRefresh} />
        )}
      </div>
    </div>
  );
}
