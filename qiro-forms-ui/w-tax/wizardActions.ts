import { stepBeside } from '@zek/responsive-common-ui/steps';
import { showFailureSoon } from '../engine/showFailureSoon.ts';
import { type FormsStore, updateSession } from '../open-form/formsStore.ts';
import { isOpen } from '../open-form/openForms.ts';
import { readObjections, type ServerFieldError } from '../open-form/requests/readObjections.ts';
import { sendForForm } from '../open-form/requests/sendForForm.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import { withChecked } from './answers/remarks.ts';
import { withoutLooseRows } from './answers/taxpayerIds.ts';
import { withFormType } from './answers/taxStatus.ts';
import { isUnitedStates, UNSIGNED, type WTaxAnswers } from './answers/wTaxAnswers.ts';
import { changeAnswers } from './changeAnswers.ts';
import { journeyOf } from './journey.ts';
import { isPersonal, stepOf, withObjections } from './objections.ts';
import { personalRows } from './personal-information/personalRows.ts';
import { STEPS } from './steps.ts';
import { wTaxRequests } from './wTaxRequests.ts';

const answersOf = (store: FormsStore): WTaxAnswers => store.getState().form.wTaxForm.data;

export const goToStep = (store: FormsStore, wFormStep: WTaxStep) =>
  store.dispatch(updateSession({ wFormStep }));

/** A form in which the United States appear as a home cannot be a W-8BEN filled in online. */
function hasUsPresence({ stored, address, mailingAddress }: WTaxAnswers): boolean {
  const { hasAllUsPhoneNo, hasUsAddress } = stored;
  return (
    hasAllUsPhoneNo === true ||
    hasUsAddress === true ||
    [address.country, mailingAddress.country].some(isUnitedStates)
  );
}

/** Whether the tax status leads on. It ends here for whoever would need a W-8BEN on paper. */
function passesTaxStatus(store: FormsStore): boolean {
  const answers = answersOf(store);
  if (answers.wformType === 'W8' && hasUsPresence(answers)) {
    store.dispatch(updateSession({ showModalId: 'MODAL_ID_COUNTRY_US_PRESENCE_IN_PAST' }));
    return false;
  }
  changeAnswers(store, withoutLooseRows);
  return true;
}

/**
 * What the button of a complete step does: it leads to the next one, or hands in the form that the services accept.
 * A form that is refused stays as it is, on its last step.
 */
export async function leaveStep(store: FormsStore, handIn: () => Promise<void>): Promise<void> {
  const { wFormStep } = store.getState().sessionVariable;
  const next = stepBeside(STEPS, wFormStep, 'next', journeyOf(store.getState()));
  if (wFormStep === 'tax-status' && !passesTaxStatus(store)) return;
  if ((wFormStep === 'personal-info' || !next) && !(await passesServices(store))) return;
  if (!next) {
    await handIn().catch(() => {});
    return;
  }
  // From the step of the tax status on, the answers decide on the form, whichever was opened.
  changeAnswers(store, withFormType);
  goToStep(store, next.name);
}

/** Lets a host that keeps a submitted form on its page begin with it again, unsigned. */
export function startOver(store: FormsStore): void {
  changeAnswers(store, (answers) => ({ ...answers, ...UNSIGNED, checkboxAddressNotInPOBox: false }));
  goToStep(store, 'personal-info');
}

/** Lets the fields of the first step, of which there are many, say what the participant has left out. */
export function showWhatIsMissing(store: FormsStore): void {
  if (store.getState().sessionVariable.wFormStep !== 'personal-info') return;
  changeAnswers(store, (answers) =>
    withChecked(answers, personalRows(answers, journeyOf(store.getState()).words)),
  );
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
  const step = first && !isFirstStep ? stepOf(first, journeyOf(store.getState())) : undefined;
  if (step) goToStep(store, step);
  if (first) showFirstError();
  // A form that was left meanwhile leads nowhere, and must not be submitted.
  return first === undefined && isOpen(store);
}
