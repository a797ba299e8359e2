/*
 * Keeps in Redux what the participant has chosen in the two election wizards and the grant
 * agreement. One factory makes a reducer and its three actions, and is called once for ESPP and
 * once for TAX; the grant agreement has a small reducer of its own. A reducer knows its actions by
 * their type text and returns the state as it was for others, so an action from here changes one
 * slice of `wizardSessions`. Whether an input is valid is not worked out here but comes in with an
 * action.
 */
import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';

/** What the participant types into one field of a wizard. */
export interface InputField {
  value: string;
  /**
   * Turns true with the first typed value and stays so, even if the text is emptied again.
   */
  isDirty: boolean;
  isValid: boolean;
}

/**
 * Many fields share this one object as their start, so a change has to make a copy, as `withInput`
 * does. An untouched field counts as valid.
 */
const inputField: InputField = { value: '', isDirty: false, isValid: true };

/**
 * A field that starts as `inputField` gets the input actions; the types below work that out from
 * these values.
 */
const esppSessionVariables = {
  accountNumber: null,
  availableAccounts: [],
  carryForward: false,
  contributionType: null,
  discontinueType: null,
  distributionType: null,
  distributionCarryForward: false,
  distributionMethod: null,
  distributionLocation: { pathname: null },
  wireFormData: null,
  paycheckType: null,
  sendConfirmation: false,
  sendAsHTML: false,
  amountPerPaycheck: inputField,
  emailAddress: inputField,
  percentagePerPaycheck: inputField,
  percentAnnualBase: inputField,
};

const taxSessionVariables = {
  accountNumber: null,
  availableAccounts: [],
  paymentMethod: null,
  paymentMethodDefault: null,
  cashDeliveryMethod: null,
  cashDeliveryMethodDefault: null,
  shareDeliveryMethod: null,
  shareDeliveryMethodDefault: null,
  carryForward: false,
  federalRate: inputField,
  stateRate: inputField,
};

/** The choices of one wizard, with the actions that change them. */
function createSessionVariables<Variables extends object>(wizard: 'ESPP' | 'TAX', initial: Variables) {
  type Name = keyof Variables;
  // Maps a field to its own name if it holds an `InputField`, else to `never`, and joins the
  // results. For ESPP, `amountPerPaycheck` stays and `carryForward` drops out.
  type InputName = { [Key in Name]: Variables[Key] extends InputField ? Key : never }[Name];
  type State = Readonly<Record<Exclude<Name, InputName>, unknown> & Record<InputName, InputField>>;

  // The wizard's name keeps the types apart. Both reducers see every action, and both wizards have
  // a `carryForward`.
  const update = createAction<{ varName: Name; varValue: unknown }>(`UPDATE_${wizard}_SESSION_VARIABLE`);
  const updateInputValue = createAction<{ varName: InputName; varValue: string }>(
    `UPDATE_${wizard}_SESSION_VARIABLE_INPUT_VALUE`,
  );
  const updateInputIsValid = createAction<{ varName: InputName; isValid: boolean }>(
    `UPDATE_${wizard}_SESSION_VARIABLE_INPUT_IS_VALID`,
  );

  // Merges into the one field, so the parts that `change` leaves out keep their values.
  const withInput = (state: State, varName: InputName, change: Partial<InputField>): State => ({
    ...state,
    [varName]: { ...state[varName], ...change },
  });

  const reducer = (state = initial as State, action: UnknownAction): State => {
    // Replaces the whole value. For an input field, `varValue` has to be a complete `InputField`.
    if (update.match(action)) return { ...state, [action.payload.varName]: action.payload.varValue };
    if (updateInputValue.match(action)) {
      // `isValid` keeps its last value here: after "5" is typed into a fresh field it is still
      // true, until `updateInputIsValid` says otherwise.
      return withInput(state, action.payload.varName, { value: action.payload.varValue, isDirty: true });
    }
    if (updateInputIsValid.match(action)) {
      return withInput(state, action.payload.varName, { isValid: action.payload.isValid });
    }
    return state;
  };
  return { reducer, update, updateInputValue, updateInputIsValid };
}

export const {
  reducer: esppSession,
  update: updateEsppSessionVariable,
  updateInputValue: updateEsppSessionVariableInputValue,
  updateInputIsValid: updateEsppSessionVariableInputIsValid,
} = createSessionVariables('ESPP', esppSessionVariables);

export const {
  reducer: taxSession,
  update: updateTaxSessionVariable,
  updateInputValue: updateTaxSessionVariableInputValue,
  updateInputIsValid: updateTaxSessionVariableInputIsValid,
} = createSessionVariables('TAX', taxSessionVariables);

/**
 * There is only one input, so the payload is the bare text or flag, without a `varName`.
 */
export const updateOgcSessionInputValue = createAction<string>('UPDATE_OGC_SESSION_VARIABLE_INPUT_VALUE');
export const updateOgcSessionIsValid = createAction<boolean>('UPDATE_OGC_SESSION_VARIABLE_IS_VALID');

/** The grant agreement has one input: the name that the participant signs with. */
function ogcSession(
  state = { inputValue: '', isDirty: false, isValid: true },
  action: UnknownAction,
): { inputValue: string; isDirty: boolean; isValid: boolean } {
  if (updateOgcSessionInputValue.match(action))
    return { ...state, inputValue: action.payload, isDirty: true };
  if (updateOgcSessionIsValid.match(action)) return { ...state, isValid: action.payload };
  return state;
}

/** What a participant has chosen in each wizard. */
export const wizardSessions = combineReducers({ espp: esppSession, tax: taxSession, ogc: ogcSession });
