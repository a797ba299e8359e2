/*
 * Lays out the step in which the participant fills in the entry. It keeps no state: the fields'
 * values, the completeness and the handlers come in as props from the flow, and each press goes
 * back to it.
 */
import { Button } from '../kit/index.ts';
import { line } from '../line.ts';
import { CatFields } from './CatFields.tsx';
import { CatFooter } from './CatFooter.tsx';
import { CatHeader } from './CatHeader.tsx';
import type { CatScreenProps } from './CatScreenProps.ts';
import { t } from './texts.ts';

/** Asks who the participant is. */
export function CatEntryScreen({
  fields,
  isRetailPlusUser,
  isComplete,
  cancelButtonText = t(isRetailPlusUser ? 'cancel' : line.exit),
  exit,
  goOn,
}: CatScreenProps) {
  // The cross and the secondary button share one exit, so both ways out lead to the same question
  // or closing.
  return (
    <>
      <CatHeader
        title={t('cr:header.information.required')}
        handleClose={exit}
        isRetailPlusUser={isRetailPlusUser}
      />
      <CatFields {...fields} isPreview={false} />
      <CatFooter>
        <Button buttonType="secondary" text={cancelButtonText} dataTestId="btn-exit" onClick={exit} />
        <Button text={t('next')} dataTestId="btn-next" disabled={!isComplete} onClick={goOn} />
      </CatFooter>
    </>
  );
}
