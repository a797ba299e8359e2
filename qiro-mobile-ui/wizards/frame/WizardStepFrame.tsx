import type { WizardWrapperProps } from '@zek/responsive-common-ui';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { ElectionSkeleton } from './ElectionSkeleton.tsx';
import { WizardPage } from './WizardPage.tsx';

export interface WizardStepFrameProps extends Pick<WizardWrapperProps, 'header' | 'footer' | 'children'> {
  isLoading?: boolean;
  isError?: boolean;
  /** Asks once more for what has failed. */
  handleOnError: () => void;
}

/** A step that shows once its data are there. */
export function WizardStepFrame({
  isLoading = false,
  isError = false,
  handleOnError,
  ...page
}: WizardStepFrameProps) {
  if (isError) return <ErrorSplashScreen handleOnRefresh={handleOnError} />;
  return isLoading ? <ElectionSkeleton /> : <WizardPage {...page} />;
}
