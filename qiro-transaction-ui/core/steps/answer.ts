import { showMessage } from '#core/dialogs/showMessage.tsx';
import { resources } from '#core/offer/resources.ts';
import { type AnswerName, type Answers, answered, QUESTIONS, type StepName } from '#core/order/answers.ts';
import { formAnalytics } from '#core/phone/analytics.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { isCompleted } from './completed.ts';
import { STEPS } from './steps.ts';

/**
 * Takes an answer of the participant, and says whether it was taken: once its step was left forward, the
 * participant has to confirm that what was chosen after it goes.
 */
export const answer =
  <Name extends AnswerName>(name: Name, value: Answers[Name] | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { step } = QUESTIONS[name];
    if (isCompleted(getState().order, step) && !(await dispatch(confirmChange(step)))) return false;
    dispatch(answered(name, value));
    // The lots carry the prices of the moment at which they came: they are asked for again.
    if (step === 'preferences' || step === 'detailsOne') dispatch(resources.reset('DETAILS_TWO'));
    return true;
  };

const confirmChange =
  (step: StepName): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const submit = t('update.confirm.popup.submitButtonLabel');
    const cancel = t('update.confirm.popup.cancelButtonLabel');
    const reply = await dispatch(
      showMessage({
        title: t('update.confirm.popup.title'),
        content: t('update.confirm.popup.content'),
        submit,
        cancel,
        ...(line.reportsChanges && {
          submitAnalytics: changeAnalytics(step, submit),
          cancelAnalytics: changeAnalytics(step, cancel),
          closeAnalytics: changeAnalytics(step, t('adobe:analytics.modifySettings.close')),
        }),
      }),
    );
    return reply === 'submit';
  };

const changeAnalytics = (step: StepName, words: string) =>
  formAnalytics({
    milestone: t('adobe:analytics.modifySettings', {
      phaseLabel: t.code(STEPS[step].changedAs ?? ''),
      submitButtonLabel: words.toLowerCase(),
    }),
  });
