/*
 * Renders the end of a transfer form: its notices, the authorization box, the standing-instruction
 * box, a date and a contact link. Notices and data belong to the given formType, while the answers
 * of both boxes sit in sessionVariable, which isn't split by form type. A click dispatches the
 * opposite answer to the session, and the box shows it once the store hands it back.
 */
import { Checkbox, ErrorMessage } from '@zek/responsive-common-ui';
import { textOf, writtenField } from '../engine/field.ts';
import { FieldError } from '../engine/fields/FieldError.tsx';
import { LinkText } from '../engine/fields/LinkText.tsx';
import { translateFieldError } from '../engine/fields/translateFieldError.ts';
import { updateSession, useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { openContactPopup } from '../open-form/openInstructions.ts';
import { submissionTime } from '../open-form/submissionTime.ts';
import { useWireForm } from '../open-form/WireFormContext.ts';
import { t } from '../texts/index.ts';
import styles from './FormFooter.module.css';
import { transferForms } from './transferForms.ts';

/** What the participant agrees to, and when. */
export function FormFooter({ formType }: { formType: TransferFormType }) {
  const { dispatch } = useFormsStore();
  // A standalone form leaves out the box for a standing instruction; its answer is still read
  // below.
  const { isStandalone } = useWireForm();
  const { data, notices } = useFormsState(({ form }) => form[formType]);
  const { checkboxAuthorizeTransfer, checkboxSaveAsStandingInstr } = useFormsState(
    ({ sessionVariable }) => sessionVariable,
  );
  // The error for a missing authorization needs isDirty as well as an unticked box, so a box that
  // isn't marked dirty shows no error yet.
  const isAuthorized = checkboxAuthorizeTransfer.value;
  const isStanding = checkboxSaveAsStandingInstr.value;

  // The date is the form's own submissionDate if that has text; otherwise submissionTime() is
  // called on each render. The notices block has tabIndex -1, so a script can focus it although
  // the Tab key skips it.
  return (
    <div className={styles.footer}>
      {notices.length > 0 && (
        <div data-section="notices" tabIndex={-1}>
          {notices.map((notice, index) => (
            <ErrorMessage key={index} errorMessage={translateFieldError(notice)} />
          ))}
        </div>
      )}
      <div>
        <Checkbox
          markOnLabelClick
          label={t(transferForms[formType].authorization)}
          checked={isAuthorized}
          onClick={() => dispatch(updateSession({ checkboxAuthorizeTransfer: writtenField(!isAuthorized) }))}
        />
        {checkboxAuthorizeTransfer.isDirty && !isAuthorized && (
          <FieldError section="checkboxAuthorizeTransfer" error="validation.footer.checkbox.authorize" />
        )}
      </div>
      {!isStandalone && (
        <Checkbox
          markOnLabelClick
          label={t('form:footer.checkbox.saveAsStandingInstr')}
          checked={isStanding}
          onClick={() => dispatch(updateSession({ checkboxSaveAsStandingInstr: writtenField(!isStanding) }))}
        />
      )}
      <div className={styles.date}>
        {t('date')}: {textOf(data.submissionDate.value) || submissionTime()}
      </div>
      <LinkText text={t('form:footer.text')} onClick={openContactPopup} />
    </div>
  );
}
