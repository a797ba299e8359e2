import { classes } from '@zek/responsive-common-ui/classes';
import { Icon } from '@zek/responsive-common-ui/icon';
import { ModalLayer } from '@zek/responsive-common-ui/modal-layer';
import { useFocusAfter } from '@zek/responsive-common-ui/status';
import { Fragment, useEffect, useRef } from 'react';
import { useIsBusy } from '#core/controls/busy.ts';
import { byAnyKey } from '#core/controls/byAnyKey.ts';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { line } from '#line';
import { closeDialog, DIALOG_TEXT, DIALOG_TITLE } from './dialog.ts';
import styles from './ModalWindow.module.css';
import { useCloseDialog } from './useCloseDialog.ts';

/** The one window in which dialogs are shown, above the step that the participant is at. */
export function ModalWindow({ step }: { step: string }) {
  const isOpen = useAppSelector(({ dialog }) => dialog !== null);
  const dispatch = useAppDispatch();
  // Closes a question when the participant leaves its step, as by the phone's Back. Answered later, it would still
  // lead on from there.
  useEffect(() => (step ? () => dispatch(closeDialog()) : undefined), [step, dispatch]);
  return isOpen && <OpenWindow />;
}

function OpenWindow() {
  const dialog = useAppSelector((state) => state.dialog);
  const close = useCloseDialog();
  const isBusy = useIsBusy();
  useFocusAfter(isBusy);
  const wasCrossedOut = useRef(false);
  useEffect(
    () => () => {
      // The focus returns to what has opened the window. Where that is gone, or the window was crossed out, the first
      // button of the step gets it.
      if (wasCrossedOut.current || document.activeElement === document.body) focusFooter();
    },
    [],
  );
  const crossOut = () => {
    wasCrossedOut.current = true;
    close();
  };
  if (!dialog) return null;

  const { id, content, hasCloseButton, closeAnalytics, isFullScreen, label } = dialog;
  const attributes = {
    className: classes(styles.overlay, line.fadesDialogs && styles.blurred),
    'aria-label': label,
    'aria-labelledby': label ? undefined : DIALOG_TITLE,
    'aria-describedby': label ? undefined : DIALOG_TEXT,
  };
  const shown = (
    <>
      <div
        className={classes('tw__modalWindow', styles.window, isFullScreen && styles.fullScreen)}
        inert={isBusy}
      >
        <div className={classes('tw__modalContent', styles.content)}>
          {hasCloseButton && (
            <button
              type="button"
              id="neo-icon-tag"
              className={styles.close}
              data-touch-area
              {...closeAnalytics}
              onClick={crossOut}
              onKeyDown={byAnyKey(crossOut)}
            >
              <img src={Icon.CloseMark} alt="close" />
            </button>
          )}
          <Fragment key={id}>{content}</Fragment>
        </div>
      </div>
      {/* The page's own loader lies below the window. */}
      {isBusy && <FullScreenLoader />}
    </>
  );
  // A full-screen dialog opens overlays of its own, which a modal layer would cover.
  return isFullScreen ? (
    <div {...attributes} ref={takeFocus} tabIndex={-1} role="dialog" aria-modal="true">
      {shown}
    </div>
  ) : (
    <ModalLayer {...attributes} onLeave={() => close()}>
      {shown}
    </ModalLayer>
  );
}

const takeFocus = (window: HTMLElement | null) => window?.focus({ preventScroll: true });

const focusFooter = () => document.querySelector<HTMLButtonElement>('footer button')?.focus();
