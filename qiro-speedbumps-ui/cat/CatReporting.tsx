import { QueryClientProvider, useMutation, useQuery } from '@tanstack/react-query';
import { useFocusAfter, useWaiting } from '@zek/responsive-common-ui/status';
import { incompleteBefore, stepBeside } from '@zek/responsive-common-ui/steps';
import { useRef, useState } from 'react';
import { Spinner } from '../kit/index.ts';
import { line } from '../line.ts';
import { CatErrorScreen } from './CatErrorScreen.tsx';
import { CatSkipDialog } from './CatSkipDialog.tsx';
import { trackMilestone, trackShowing } from './catAnalytics.ts';
import { type CatEntry, toIdentifierRequest } from './catEntry.ts';
import { type CatStep, STEPS } from './catSteps.ts';
import { postToHost } from './postToHost.ts';
import { fetchCountries, saveCatIdentifier } from './requests/catQueries.ts';
import { queryClient } from './requests/queryClient.ts';
import { t } from './texts.ts';
import { useOnceShown } from './useOnceShown.ts';
import { isRetailPlus } from './userType.ts';

export interface CatReportingProps {
  /** The participant's user-type code. */
  userType?: string | undefined;
  /** Called when the participant leaves, in place of asking and closing the phone app's modal. */
  onSkip?: () => void;
  /** Called by the last button, in place of closing the phone app's modal. */
  onSuccess?: () => void;
  /** Called when a submission has failed. */
  onError?: () => void;
  cancelButtonText?: string;
  finishButtonText?: string;
}

/** Asks for the identity data of regulatory reporting, lets the participant review them and submits them. */
export function CatReporting(props: CatReportingProps) {
  return (
    <QueryClientProvider client={queryClient}>
      <CatFlow {...props} />
    </QueryClientProvider>
  );
}

function CatFlow({ userType, onSkip, onError, ...ending }: CatReportingProps) {
  const [entry, setEntry] = useState<CatEntry>({ identifier: '' });
  const [opened, setOpened] = useState<CatStep['name']>('entry');
  const [isSkipDialogShown, setIsSkipDialogShown] = useState(false);
  const countries = useQuery({
    queryKey: ['countries'],
    queryFn: fetchCountries,
    enabled: entry.identifierType !== undefined,
  });
  const submission = useMutation({ mutationFn: saveCatIdentifier });
  const flow = useRef<HTMLDivElement>(null);
  useFocusAfter(submission.isPending);
  useWaiting(submission.isPending, t('status.sending'));
  useOnceShown(() => line.tracksShowing && trackShowing());

  const isRetailPlusUser = isRetailPlus(userType);
  const journey = { entry, isSaved: submission.isSuccess };
  const reached = journey.isSaved ? 'confirmation' : opened;
  const step = incompleteBefore(STEPS, reached, journey) ?? STEPS.find(({ name }) => name === reached);
  if (!step) return null;

  // Not the window's position: where the flow is embedded, another element scrolls.
  const scrollToTop = () => flow.current?.scrollIntoView();

  const skip = () => {
    setIsSkipDialogShown(false);
    if (!isRetailPlusUser) trackMilestone(line.exit);
    postToHost({ action: 'closeModal', value: line.exitValue });
  };
  const stay = () => setIsSkipDialogShown(false);
  const exit = () => {
    if (onSkip) onSkip();
    else if (line.confirmsExit) setIsSkipDialogShown(true);
    else skip();
  };

  const open = (direction: 'next' | 'previous') => {
    const beside = stepBeside(STEPS, step.name, direction, journey);
    if (beside) setOpened(beside.name);
  };
  const goOn = () => {
    trackMilestone('identifier selected');
    open('next');
    scrollToTop();
  };
  const goBack = () => {
    trackMilestone('click on back button');
    open('previous');
  };
  const submit = () => {
    const request = toIdentifierRequest(entry);
    // A second press can come before the button is disabled.
    if (!request || queryClient.isMutating()) return;
    trackMilestone('submit identifier details');
    submission.mutate(request, { onError: () => onError?.() });
    scrollToTop();
  };

  if (entry.identifierType && countries.isError) {
    return <CatErrorScreen handleRefresh={() => setEntry({ ...entry, identifierType: undefined })} />;
  }
  if (submission.isError) {
    return <CatErrorScreen handleRefresh={submission.reset} handleClose={submission.reset} />;
  }
  const { Screen } = step;
  return (
    <div ref={flow} inert={submission.isPending}>
      {/* Each screen has buttons of its own: a key held down on "Next" must not go on to press "Submit". */}
      <Screen
        key={step.name}
        {...ending}
        fields={{
          entry,
          onChange: setEntry,
          countries: countries.data ?? [],
          isLoadingCountries: countries.isLoading,
        }}
        isRetailPlusUser={isRetailPlusUser}
        isComplete={step.isComplete(journey)}
        isSending={submission.isPending}
        exit={exit}
        goOn={goOn}
        goBack={goBack}
        submit={submit}
      />
      {submission.isPending && <Spinner isBlurredOverlay />}
      <CatSkipDialog
        show={isSkipDialogShown && !journey.isSaved}
        title={t('cr:skip.this.action')}
        closeBtnText={t('cr:skip.button.text')}
        confirmButtonText={t('cr:skip.confirm.button.text')}
        onClose={skip}
        onConfirm={stay}
        onDismiss={stay}
      >
        {t('cr:skip.confirmation.content')}
      </CatSkipDialog>
    </div>
  );
}
