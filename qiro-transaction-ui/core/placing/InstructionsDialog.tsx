/*
 * Shows the dialog about delivery instructions. Its words depend on whether instructions are on
 * file, its buttons also on whether they can be filled in here. Both props together pick one list
 * from the table of choices, and a press closes the dialog with the answer of that button.
 * askAboutInstructions opens it, closes the whole wizard on 'leave', and hands whatever answer
 * came to its own caller.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useCloseDialog } from '#core/dialogs/useCloseDialog.ts';
import { clickAnalytics, formAnalytics } from '#core/phone/analytics.ts';
import { line } from '#line';
import styles from './InstructionsDialog.module.css';
import { type TextKey, t } from './placingTexts.ts';

export type InstructionsAnswer = 'continue' | 'leave' | 'instructions';

export interface InstructionsDialogProps {
  /** The firm knows already where the proceeds go. */
  isOnFile: boolean;
  /** Instructions can be given in the wizard. */
  canFillIn: boolean;
}

interface Choice {
  label: TextKey;
  /**
   * Left out for 'button.changesNow': its press closes the dialog with undefined, which is none of
   * the three answers.
   */
  answer?: InstructionsAnswer;
  isPrimary?: boolean;
}

/**
 * The outer key comes from isOnFile, the inner one from canFillIn. 'leave' and 'instructions'
 * occur only where the form can be filled in here, 'continue' only where it cannot.
 */
const CHOICES: Record<'onFile' | 'notOnFile', Record<'toContinue' | 'toFillIn', readonly Choice[]>> = {
  onFile: {
    toContinue: [{ label: 'button.okContinue', answer: 'continue', isPrimary: true }],
    toFillIn: [
      { label: 'button.leave_without_modifying', answer: 'leave' },
      { label: 'button.modify_instructions', answer: 'instructions', isPrimary: true },
    ],
  },
  notOnFile: {
    toContinue: [
      { label: 'button.yesContinue', answer: 'continue', isPrimary: true },
      { label: 'button.changesNow' },
    ],
    toFillIn: [
      { label: 'button.leave_without_filling_out_form', answer: 'leave' },
      { label: 'button.provide_instructions', answer: 'instructions', isPrimary: true },
    ],
  },
};

/** Asks what is to become of the instructions for a delivery. */
export function InstructionsDialog({ isOnFile, canFillIn }: InstructionsDialogProps) {
  const close = useCloseDialog();
  const title = t(isOnFile ? 'review.PlaceOrder.title' : 'review.PlaceOrder.title1');
  // Read in either case, but shown only where nothing is on file; an empty text leaves out its
  // paragraph.
  const question = t('review.PlaceOrder.notUserDataOnfile.content1');
  // With isOnFile false and canFillIn true this gives notOnFile.toFillIn: 'leave' first, then
  // 'instructions' as the primary button.
  const choices = CHOICES[isOnFile ? 'onFile' : 'notOnFile'][canFillIn ? 'toFillIn' : 'toContinue'];

  // The result is spread into the button ahead of onClick, so marks cannot replace the handler
  // that closes the dialog.
  const marksOf = ({ label }: Choice) => {
    if (!line.reportsSteps) return {};
    // This button stands alone in its list, and is recorded as a plain click. The others are
    // recorded as steps of the form.
    if (label === 'button.okContinue') return clickAnalytics(t(label));
    const click = t('adobe:analytics.button.click', { name: t(label).toLowerCase() });
    // The title tells apart the same click in different dialogs. formAnalytics puts the whole
    // milestone into lower case, so a title 'A' with the click text 'b' is recorded as 'a - b'.
    return formAnalytics({ milestone: `${title} - ${click}` });
  };
  return (
    <div className={styles.dialog}>
      <div id={DIALOG_TITLE} className={styles.title}>
        {title}
      </div>
      <p id={DIALOG_TEXT}>
        {t(
          isOnFile
            ? 'review.PlaceOrder.userDataOnfile.content'
            : 'review.PlaceOrder.notUserDataOnfile.content',
        )}
      </p>
      <p className={styles.deadline}>
        <img src={Icon.IconWarn} alt="" />
        <b>
          {t(
            isOnFile
              ? 'review.PlaceOrder.userDataOnfile.disclam1'
              : 'review.PlaceOrder.notUserDataOnfile.disclam1',
          )}
          <em>
            {t(
              isOnFile
                ? 'review.PlaceOrder.userDataOnfile.disclam2'
                : 'review.PlaceOrder.notUserDataOnfile.disclam2',
            )}
          </em>
          {t(
            isOnFile
              ? 'review.PlaceOrder.userDataOnfile.disclam3'
              : 'review.PlaceOrder.notUserDataOnfile.disclam3',
          )}
        </b>
      </p>
      {!isOnFile && question && <p>{question}</p>}
      {choices.map((choice) => (
        <WizardButton
          key={choice.label}
          primary={choice.isPrimary}
          className={styles.button}
          {...marksOf(choice)}
          onClick={() => close(choice.answer)}
        >
          {t(choice.label)}
        </WizardButton>
      ))}
      {!canFillIn && (
        <p>
          <b>{t('review.PlaceOrder.note1')}</b>
          {t('review.PlaceOrder.note2')}
        </p>
      )}
    </div>
  );
}
