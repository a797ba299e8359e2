import { QueryClientProvider, useMutation, useQuery } from '@tanstack/react-query';
import { Fragment, useRef, useState } from 'react';
import { Button, Spinner } from '../kit/index.ts';
import { line } from '../line.ts';
import { CatErrorScreen } from './CatErrorScreen.tsx';
import { CatFields } from './CatFields.tsx';
import { CatFooter } from './CatFooter.tsx';
import { CatHeader } from './CatHeader.tsx';
import { CatSkipDialog } from './CatSkipDialog.tsx';
import { CatSuccessScreen } from './CatSuccessScreen.tsx';
import { trackMilestone, trackShowing } from './catAnalytics.ts';
import { type CatEntry, toIdentifierRequest } from './catEntry.ts';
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

function CatFlow({
  userType,
  onSkip,
  onSuccess,
  onError,
  cancelButtonText,
  finishButtonText,
}: CatReportingProps) {
  const [entry, setEntry] = useState<CatEntry>({ identifier: '' });
  const [isPreview, setIsPreview] = useState(false);
  const [isSkipDialogShown, setIsSkipDialogShown] = useState(false);
  const countries = useQuery({
    queryKey: ['countries'],
    queryFn: fetchCountries,
    enabled: entry.identifierType !== undefined,
  });
  const submission = useMutation({ mutationFn: saveCatIdentifier });
  useOnceShown(() => line.tracksShowing && trackShowing());

  const isRetailPlusUser = isRetailPlus(userType);
  const request = toIdentifierRequest(entry);

  const flow = useRef<HTMLDivElement>(null);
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

  const showPreview = () => {
    trackMilestone('identifier selected');
    setIsPreview(true);
    scrollToTop();
  };
  const showForm = () => {
    trackMilestone('click on back button');
    setIsPreview(false);
  };
  const submit = () => {
    // The button is disabled only once the screen is drawn again, which a second press may not wait for.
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
  if (submission.isSuccess) {
    return (
      <CatSuccessScreen
        isRetailPlusUser={isRetailPlusUser}
        onSuccess={onSuccess}
        finishButtonText={finishButtonText}
      />
    );
  }
  return (
    <div ref={flow}>
      {/* Each screen has buttons of its own: a key held down on "Next" must not go on to press "Submit". */}
      <Fragment key={isPreview ? 'preview' : 'form'}>
        <CatHeader
          title={t(isPreview ? line.previewTitle : 'cr:header.information.required')}
          handleClose={exit}
          isRetailPlusUser={isRetailPlusUser}
        />
        <CatFields
          entry={entry}
          onChange={setEntry}
          countries={countries.data ?? []}
          isLoadingCountries={countries.isLoading}
          isPreview={isPreview}
        />
        {isPreview ? (
          <CatFooter>
            <Button buttonType="secondary" text={t('back')} dataTestId="btn-back" onClick={showForm} />
            <Button
              text={t('submit')}
              dataTestId="btn-submit"
              disabled={!request || submission.isPending}
              onClick={submit}
            />
          </CatFooter>
        ) : (
          <CatFooter>
            <Button
              buttonType="secondary"
              text={cancelButtonText ?? t(isRetailPlusUser ? 'cancel' : line.exit)}
              dataTestId="btn-exit"
              onClick={exit}
            />
            <Button text={t('next')} dataTestId="btn-next" disabled={!request} onClick={showPreview} />
          </CatFooter>
        )}
      </Fragment>
      {submission.isPending && <Spinner isBlurredOverlay />}
      <CatSkipDialog
        show={isSkipDialogShown}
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
