/*
 * Shows one of three screens for what was handed in: an error with ways to retry or close, bars
 * while it is under way, or a picture with a button that closes the wizard. It keeps no state of
 * its own, so the caller moves it from one to the next through isLoading and isError.
 */
import { Button } from '@zek/responsive-common-ui';
import { useWaiting } from '@zek/responsive-common-ui/status';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { closeWizard } from '#core/requests/phone.ts';
import { t } from '../texts/index.ts';
import { SkeletonRows } from './SkeletonRows.tsx';
import { SuccessFrame, SuccessLayout } from './SuccessLayout.tsx';
import { WizardPicture } from './wizardPictures.ts';

export interface WizardSuccessScreenProps {
  title: string;
  subtitle?: string;
  closeButtonLabel: string;
  isLoading?: boolean;
  isError?: boolean;
  /** Hands in once more what has failed. */
  handleOnError?: () => void;
}

/** The end of a wizard: what was handed in has been accepted, or not yet. */
export function WizardSuccessScreen({
  title,
  subtitle,
  closeButtonLabel,
  isLoading = false,
  isError = false,
  handleOnError,
}: WizardSuccessScreenProps) {
  // Stands above the early returns because a hook has to run on every render, whichever screen
  // follows.
  useWaiting(isLoading, t('wizard.status.sending'));
  // Comes before the loading check, so the error shows even if both flags are set.
  if (isError) {
    return (
      <SuccessFrame>
        <ErrorSplashScreen handleOnRefresh={handleOnError} handleOnCancel={() => closeWizard()} />
      </SuccessFrame>
    );
  }
  if (isLoading) {
    return (
      <SuccessFrame>
        {[250, 100, 50].map((width) => (
          <SkeletonRows key={width} count={1} style={{ width, height: 14, marginBottom: 8 }} />
        ))}
      </SuccessFrame>
    );
  }
  return (
    <SuccessLayout picture={{ src: WizardPicture.Success, alt: 'success' }} title={title} subtitle={subtitle}>
      <Button primary label={closeButtonLabel} onClick={() => closeWizard()} />
    </SuccessLayout>
  );
}
