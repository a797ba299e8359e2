import { Button } from '@zek/responsive-common-ui';
import { isRecord } from '@zek/responsive-common-ui/host';
import { useEffect, useState } from 'react';
import { Navigate, useLocation, useNavigate, useParams } from 'react-router';
import { FailurePanel } from '../engine/FailurePanel.tsx';
import { forgetParticipantForms } from '../menu/menuQueries.ts';
import { FORMS } from '../open-form/forms.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import { type FormType, isFormType, isWTaxForm } from '../open-form/formTypes.ts';
import { findForm, isOpen, leaveForm } from '../open-form/openForms.ts';
import { t } from '../texts/index.ts';
import { handleSubmit, saveForm } from '../wire-form/formActions.ts';
import { WireForm } from '../wire-form/WireForm.tsx';
import { FooterButtons } from './FooterButtons.tsx';
import { PageFrame } from './PageFrame.tsx';
import { PageHeader } from './PageHeader.tsx';

export interface FormRouteProps {
  /** A form that was left while it was saved, which has failed since. */
  unsaved: FormsState | null;
  onUnsavedChange: (form: FormsState | null) => void;
}

/** The page's second step: the form that the address names. */
export function FormRoute(props: FormRouteProps) {
  const { formType } = useParams();
  return isFormType(formType) ? (
    <FormStep key={formType} formType={formType} {...props} />
  ) : (
    <Navigate to="/" replace />
  );
}

function FormStep({ formType, unsaved, onUnsavedChange }: FormRouteProps & { formType: FormType }) {
  const navigate = useNavigate();
  const { title, heardTitle } = FORMS[formType];
  const [savedState] = useState(unsaved?.sessionVariable.formType === formType ? unsaved : null);
  const [isFailureShown, setFailureShown] = useState(savedState !== null);
  // The menu leads back here once; whoever leaves it again wants to.
  useEffect(() => {
    if (savedState) onUnsavedChange(null);
  }, [savedState, onUnsavedChange]);
  const { isPreviewMode, submissionId } = readShown(useLocation().state);
  const goBack = () => {
    leaveForm(findForm(formType));
    navigate('/', { replace: true });
  };

  /** Fails where the services do not take the form: it stays open, and so does the wizard for tax forms. */
  async function submit() {
    const store = findForm(formType);
    if (!(await handleSubmit())) return;
    try {
      await saveForm(formType);
    } catch (error) {
      // Its message could repeat what was typed.
      console.error('The form was not saved', error instanceof Error && error.cause);
      // Whoever has left meanwhile, and begun no other form of this kind, would never know.
      if (!isOpen(store) && findForm(formType) === store) onUnsavedChange(store.getState());
      throw error;
    }
    forgetParticipantForms();
    // Answers can have made another tax form of the one that was opened.
    const submitted = store.getState().sessionVariable.formType;
    if (isOpen(store)) navigate(`/form/${submitted}/finish`, { replace: true });
  }

  // A page that embeds this one can set the flag to offer standing instructions.
  const isStandalone = Reflect.get(window, 'isStandaloneForm') !== false;
  const hasButtons = !isWTaxForm(formType) && !isPreviewMode && !isFailureShown;
  return (
    <PageFrame
      header={
        <PageHeader
          title={t(title)}
          heardTitle={heardTitle && t(heardTitle)}
          label={t('back')}
          testId="form-header"
          buttonTestId="back-to-menu-btn"
          onClick={goBack}
        />
      }
      footer={
        hasButtons && (
          <FooterButtons>
            <Button label={t('back')} onClick={goBack} />
            <Button primary label={t('next')} onClick={() => submit().catch(() => {})} />
          </FooterButtons>
        )
      }
    >
      {isFailureShown ? (
        <FailurePanel onRefresh={() => setFailureShown(false)} />
      ) : (
        <WireForm
          formType={formType}
          savedState={savedState}
          isStandalone={isStandalone}
          isPreviewMode={isPreviewMode}
          submissionId={submissionId}
          handleOnNext={submit}
        />
      )}
    </PageFrame>
  );
}

/** How the menu wants the form shown. Whoever opens its address gets it to fill in. */
function readShown(state: unknown): { isPreviewMode: boolean; submissionId: number | null } {
  const { isPreviewMode, submissionId } = isRecord(state) ? state : {};
  return {
    isPreviewMode: isPreviewMode === true,
    submissionId: typeof submissionId === 'number' ? submissionId : null,
  };
}
