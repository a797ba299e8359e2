/*
 * Shows a note with a link that opens a modal holding a picture of a check. The link doesn't call
 * the modal: it writes CHECK_REFERENCE_MODAL to showModalId in the session, and the modal carries
 * the same id, so the two strings must stay equal.
 */
import { TextLink } from '@zek/responsive-common-ui/text-link';
import { InfoText } from '../engine/fields/InfoText.tsx';
import { usePreviewMode } from '../engine/previewMode.ts';
import { FormModal } from '../open-form/FormModal.tsx';
import { updateSession, useFormsStore } from '../open-form/formsStore.ts';
import { t } from '../texts/index.ts';
import styles from './CheckReference.module.css';
import { checkPicture } from './checkPicture.ts';

/** Tells where the numbers of a bank account stand on a check. */
export function CheckReference() {
  const { dispatch } = useFormsStore();
  const isPreviewMode = usePreviewMode();
  // This return stands after both hooks, since React needs the same hooks to run in the same order
  // on every render.
  if (isPreviewMode) return null;
  return (
    <>
      <InfoText className={styles.note}>
        {t('form:ach.info.nonUsFinancialInstWireInstruction.note')}&nbsp;
        <TextLink onClick={() => dispatch(updateSession({ showModalId: 'CHECK_REFERENCE_MODAL' }))}>
          {t('see.reference')}
        </TextLink>
      </InfoText>
      <FormModal
        modalId="CHECK_REFERENCE_MODAL"
        title={t('form:ach.check.reference')}
        styleModal={{ padding: 0 }}
        styleHeader={HEADER}
      >
        <img
          className={styles.picture}
          src={checkPicture}
          alt={t('form:ach.check.reference')}
          data-testid="check-reference-modal-image"
        />
      </FormModal>
    </>
  );
}

const HEADER = { margin: 0, padding: 'var(--kol-space-m)', borderBottom: 'var(--kol-separator)' };
