import { useEffect } from 'react';
import { FailurePanel } from '../engine/FailurePanel.tsx';
import { usePreviewMode } from '../engine/previewMode.ts';
import { useFormsState } from '../open-form/formsStore.ts';
import { useResource } from '../open-form/requests/resources.ts';
import { useWireForm } from '../open-form/WireFormContext.ts';
import { signerOf } from './answers/wTaxAnswers.ts';
import { WTaxPreview } from './verification/WTaxPreview.tsx';
import { WTaxWizard } from './WTaxWizard.tsx';
import { trackWizard } from './wizardAnalytics.ts';
import page from './wizardPage.module.css';

/** The company's setting by which a W-9 elects a deposit sweep. */
const SOF_FDIC_MODAL = 3090;

/** The tax form W-8BEN or W-9: a wizard to fill it in, or a submitted one to read. */
export function WTaxForm() {
  const isPreviewMode = usePreviewMode();
  const { isStandalone } = useWireForm();
  const settings = useResource('companySettings', { sofCode: SOF_FDIC_MODAL });
  // Without it, the built-in words tell a P.O. box.
  const configuration = useResource('configProperties');
  const participant = useResource('participantDetail');
  const isSignable = useFormsState(
    ({ form }) => signerOf(form.wTaxForm.data, participant.data.fullName) !== '',
  );
  const isLoading = settings.isLoading || configuration.isLoading;

  useEffect(() => {
    if (!isLoading && !isPreviewMode) trackWizard(isStandalone);
  }, [isLoading, isPreviewMode, isStandalone]);

  if (settings.error !== null) return <FailurePanel onRefresh={settings.reload} />;
  // Nobody fills in a form that cannot be signed in the end.
  if (!isSignable && !isPreviewMode) return <FailurePanel onRefresh={participant.reload} />;
  return (
    <div id="W_TAX_FORM_container" className={page.container} data-testid="container-w-tax-form">
      {isPreviewMode ? (
        <WTaxPreview />
      ) : (
        <WTaxWizard isLoading={isLoading} hasSweepElection={settings.data.includes(SOF_FDIC_MODAL)} />
      )}
    </div>
  );
}
