/*
 * Ends the flow: it reports a milestone, moves focus to the message and waits for the participant
 * to leave. There are two ways out. The cross in the header posts `closeModal` with
 * `line.exitValue`, whatever the caller passes. The button calls `onSuccess`, which posts
 * `closeModal` with `isSuccess: true` unless the caller gives a handler of its own.
 */
import { Button } from '../kit/index.ts';
import { line } from '../line.ts';
import { CatFooter } from './CatFooter.tsx';
import { CatHeader } from './CatHeader.tsx';
import type { CatScreenProps } from './CatScreenProps.ts';
import styles from './CatSuccessScreen.module.css';
import { trackMilestone } from './catAnalytics.ts';
import { successPicture } from './pictures.ts';
import { postToHost } from './postToHost.ts';
import { t } from './texts.ts';
import { useOnceShown } from './useOnceShown.ts';

/** Whoever hears the page has waited for this, more than for the title above. */
const takeFocus = (message: HTMLElement | null) => message?.focus({ preventScroll: true });

/** Says that the identity data are saved. */
export function CatSuccessScreen({
  isRetailPlusUser,
  onSuccess = () => postToHost({ action: 'closeModal', value: { isSuccess: true } }),
  finishButtonText = t('close'),
}: CatScreenProps) {
  // The hook's effect runs after each render, but its ref lets the action through once, so new
  // props do not report a second success.
  useOnceShown(() => trackMilestone('submitted identifier details successfully'));
  return (
    <>
      <CatHeader
        title={t('cr:header.confirmation')}
        handleClose={() => postToHost({ action: 'closeModal', value: line.exitValue })}
        isRetailPlusUser={isRetailPlusUser}
      />
      <main className={styles.content}>
        <img className={styles.picture} src={successPicture} alt="Success icon" />
        <p ref={takeFocus} tabIndex={-1}>
          {t('cr:success.title')}
        </p>
      </main>
      <CatFooter>
        <Button text={finishButtonText} dataTestId="btn-close" onClick={() => onSuccess()} />
      </CatFooter>
    </>
  );
}
