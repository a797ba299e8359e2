/*
 * Thanks the participant once a form is saved, and reports the milestone to analytics if it was a
 * tax form. The form type comes from the address alone, so the step needs nothing from the form's
 * store. Closing replaces the history entry with the menu.
 */
import { Button } from '@zek/responsive-common-ui';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { useEffect } from 'react';
import { Navigate, useNavigate, useParams } from 'react-router';
import { recordEvent } from '../open-form/analytics.ts';
import { isFormType, isWTaxForm } from '../open-form/formTypes.ts';
import { t } from '../texts/index.ts';
import styles from './FinishRoute.module.css';
import { FooterButtons } from './FooterButtons.tsx';
import { PageFrame } from './PageFrame.tsx';
import { submittedPicture } from './pictures.ts';

/** The page's last step: the form has arrived. */
export function FinishRoute() {
  const { formType } = useParams();
  const navigate = useNavigate();

  // Hooks have to run on every render, before the redirect below, so the effect checks the type
  // for itself. It reports once per mount, and again if the type changes.
  useEffect(() => {
    if (!isFormType(formType) || !isWTaxForm(formType)) return;
    recordEvent('formTracking', {
      formName: t('adobe:analytics.componentName'),
      formMilestone: t('adobe:analytics.form.successfully.submitted'),
      formType: t(formType === 'W8' ? 'adobe:analytics.formType.w8' : 'adobe:analytics.formType.w9'),
    });
  }, [formType]);

  if (!isFormType(formType)) return <Navigate to="/" replace />;
  return (
    <PageFrame
      footer={
        <FooterButtons>
          <Button primary label={t('close')} onClick={() => navigate('/', { replace: true })} />
        </FooterButtons>
      }
    >
      <div className={styles.done}>
        <img src={submittedPicture} alt="" />
        <h1 ref={takeLostFocus} tabIndex={-1}>
          {t('form:menu.submit.completed')}
        </h1>
      </div>
    </PageFrame>
  );
}
