/*
 * Shows the entry in the same fields as the step before, but disabled, and lets the participant go
 * back or submit. Both actions belong to the flow, which also holds the entry, so going back loses
 * nothing.
 */
import { Binding } from '@zek/responsive-common-ui/binding';
import { Button } from '../kit/index.ts';
import { line } from '../line.ts';
import { CatFields } from './CatFields.tsx';
import { CatFooter } from './CatFooter.tsx';
import { CatHeader } from './CatHeader.tsx';
import type { CatScreenProps } from './CatScreenProps.ts';
import { t } from './texts.ts';

/** Shows the entry once more before it is submitted. */
export function CatReviewScreen({
  fields,
  isRetailPlusUser,
  isSending,
  exit,
  goBack,
  submit,
}: CatScreenProps) {
  // isSending disables only "Submit" here. The flow makes the whole screen inert while it sends.
  return (
    <>
      <CatHeader title={t(line.previewTitle)} handleClose={exit} isRetailPlusUser={isRetailPlusUser} />
      <CatFields {...fields} isPreview />
      <CatFooter>
        <Button buttonType="secondary" text={t('back')} dataTestId="btn-back" onClick={goBack} />
        <Binding>
          <Button text={t('submit')} dataTestId="btn-submit" disabled={isSending} onClick={submit} />
        </Binding>
      </CatFooter>
    </>
  );
}
