import { showFailureSoon } from '../engine/showFailureSoon.ts';
import { type FormsStore, updateForm, updateSession } from '../open-form/formsStore.ts';
import { isOpen } from '../open-form/openForms.ts';
import { readObjections, type ServerFieldError, sendForForm } from '../open-form/requests/sendForForm.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import { withChecked } from './answers/remarks.ts';
import { withoutLooseRows } from './answers/taxpayerIds.ts';
import { withFormType } from './answers/taxStatus.ts';
import { UNITED_STATES, UNSIGNED, type WTaxAnswers } from './answers/wTaxAnswers.ts';
import { isPersonal, stepOf, withObjections } from './objections.ts';
import { personalRows } from './personal-information/personalRows.ts';
import { type Surroundings, stepsOf } from './steps.ts';
import { wTaxRequests } from './wTaxRequests.ts';

const answersOf = (store: FormsStore): WTaxAnswers => store.getState().form.wTaxForm.data;

/** Changes the answers. The session says which form they make, for the page around the wizard. */
export function changeAnswers(store: FormsStore, change: (answers: WTaxAnswers) => WTaxAnswers): void {
  const answers = change(answersOf(store));
  store.dispatch(updateForm('wTaxForm', { data: answers }));
  store.dispatch(updateSession({ formType: answers.wformType }));
}

export const goToStep = (store: FormsStore, wFormStep: WTaxStep) =>
  store.dispatch(updateSession({ wFormStep }));

function goOn(store: FormsStore): void {
  changeAnswers(store, withFormType);
  const steps = stepsOf(answersOf(store).wformType);
  const index = steps.findIndex(({ id }) => id === store.getState().sessionVariable.wFormStep);
  const next = steps[index + 1];
  if (next) goToStep(store, next.id);
}

/** A form in which the United States appear as a home cannot be a W-8BEN filled in online. */
function hasUsPresence({ stored, address, mailingAddress }: WTaxAnswers): boolean {
  const { hasAllUsPhoneNo, hasUsAddress } = stored;
  return (
    hasAllUsPhoneNo === true ||
    hasUsAddress === true ||
    [address.country, mailingAddress.country].includes(UNITED_STATES)
  );
}

/** What the button of a step does once the step is complete. `handOver` takes a form that can stand. */
export async function leaveStep(store: FormsStore, handOver: () => Promise<void>): Promise<void> {
  const { wFormStep } = store.getState().sessionVariable;
  const answers = answersOf(store);
  switch (wFormStep) {
    case 'personal-info':
      if (await passesServices(store)) goOn(store);
      break;
    case 'tax-status':
      if (answers.wformType === 'W8' && hasUsPresence(answers)) {
        store.dispatch(updateSession({ showModalId: 'MODAL_ID_COUNTRY_US_PRESENCE_IN_PAST' }));
      } else {
        changeAnswers(store, withoutLooseRows);
        goOn(store);
      }
      break;
    case 'verify-information':
    case 'w-tax-certification':
      goOn(store);
      break;
    default:
      // A form that is not taken stays as it is, on this step.
      if (await passesServices(store)) await handOver().catch(() => {});
  }
}

/** A host that goes on showing a form that was taken finds it as if it had just been loaded. */
export function startOver(store: FormsStore): void {
  changeAnswers(store, (answers) => ({ ...answers, ...UNSIGNED, checkboxAddressNotInPOBox: false }));
  goToStep(store, 'personal-info');
}

/** Lets the fields of the first step, of which there are many, say what the participant has left out. */
export function showWhatIsMissing(store: FormsStore, { words }: Surroundings): void {
  if (store.getState().sessionVariable.wFormStep !== 'personal-info') return;
  changeAnswers(store, (answers) => withChecked(answers, personalRows(answers, words)));
  showFirstError();
}

/** The kit marks whatever is wrong with this picture. */
const showFirstError = () =>
  showFailureSoon(() => document.querySelector('#W_TAX_FORM_container img[alt="error"]'));

/**
 * Asks the services whether the answers can stand. Their objections then show on the fields. The first step hears
 * only those that concern it; from the last one, the first objection leads back to its step. A request that fails
 * changes nothing: the page around the wizard says so.
 */
async function passesServices(store: FormsStore): Promise<boolean> {
  const isFirstStep = store.getState().sessionVariable.wFormStep === 'personal-info';
  const readThose = (reply: unknown) =>
    readObjections(reply).filter((objection) => !isFirstStep || isPersonal(objection));
  let objections: ServerFieldError[];
  try {
    const request = wTaxRequests.check(store.getState());
    objections = await sendForForm(store, 'wTaxForm', request, readThose, (heard) => ({
      data: withObjections(answersOf(store), heard),
    }));
  } catch {
    return false;
  }
  const [first] = objections;
  const step = first && !isFirstStep ? stepOf(first, answersOf(store)) : undefined;
  if (step) goToStep(store, step);
  if (first) showFirstError();
  // A participant who has left meanwhile goes nowhere, and wants nothing submitted.
  return first === undefined && isOpen(store);
}
