import { configureStore } from '@reduxjs/toolkit';
import type { ResourcesState } from '@zek/responsive-common-ui/resources';
import { useSelector, useStore } from 'react-redux';
import { type FieldState, withFields } from '../engine/field.ts';
import { emptyForms, type FormKey, type FormSlice, type FormSlices } from './formSlices.ts';
import type { FormType } from './formTypes.ts';
import { resources } from './requests/resources.ts';
import { newSession, type SessionVariables } from './sessionVariables.ts';

/** All that belongs to an open form. A host can keep it and give it back. */
export interface FormsState extends ResourcesState {
  form: FormSlices;
  sessionVariable: SessionVariables;
}

type FormsAction =
  | { type: 'FORM_FIELDS_CHANGED'; form: FormKey; changes: FieldChanges }
  | { type: 'FORM_UPDATED'; form: FormKey; update: Partial<FormSlice> }
  | { type: 'SESSION_UPDATED'; update: Partial<SessionVariables> }
  | { type: 'REPLY_FAILED_REQUESTS' };

/** Fields by their paths, such as "bankAccount.bankAddress.line1". */
export type FieldChanges = Readonly<Record<string, FieldState>>;

/** Puts other fields into some places of a form. */
export const changeFields = (form: FormKey, changes: FieldChanges): FormsAction => ({
  type: 'FORM_FIELDS_CHANGED',
  form,
  changes,
});

export const updateForm = (form: FormKey, update: Partial<FormSlice>): FormsAction => ({
  type: 'FORM_UPDATED',
  form,
  update,
});

export const updateSession = (update: Partial<SessionVariables>): FormsAction => ({
  type: 'SESSION_UPDATED',
  update,
});

/**
 * The store of one opened form. Each has its own, so that forms on one page never mix, and what comes back late
 * for a form that was left reaches no other. A snapshot gives it what was typed before.
 */
export function createFormsStore(formType: FormType, savedState?: FormsState | null) {
  // Hosts that have kept nothing yet may give an empty record.
  const saved = savedState && 'form' in savedState ? savedState : undefined;
  const start: FormsState = {
    form: saved ? atRest(saved.form) : emptyForms,
    // What was ticked for one form, such as the authorization, says nothing of another.
    sessionVariable:
      saved?.sessionVariable.formType === formType
        ? { ...saved.sessionVariable, showModalId: '' }
        : newSession(formType),
    resources: saved && isAtRest(saved.resources) ? saved.resources : {},
  };

  return configureStore({
    reducer: (state: FormsState = start, action: FormsAction): FormsState => ({
      form: reduceForms(state.form, action),
      sessionVariable:
        action.type === 'SESSION_UPDATED'
          ? { ...state.sessionVariable, ...action.update }
          : state.sessionVariable,
      resources: resources.reducer(state.resources, action),
    }),
    // Keeps bank accounts and tax ids out of the browser's inspectors.
    devTools: false,
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
}

export type FormsStore = ReturnType<typeof createFormsStore>;

export const useFormsStore = useStore.withTypes<FormsStore>();
export const useFormsState = useSelector.withTypes<FormsState>();

function reduceForms(forms: FormSlices, action: FormsAction): FormSlices {
  switch (action.type) {
    case 'FORM_FIELDS_CHANGED': {
      const { data } = forms[action.form];
      return withSlice(forms, action.form, { data: withFields(data, action.changes) });
    }
    case 'FORM_UPDATED':
      return withSlice(forms, action.form, action.update);
    case 'REPLY_FAILED_REQUESTS':
      return withEach(forms, { error: null });
    default:
      return forms;
  }
}

const withSlice = (forms: FormSlices, key: FormKey, update: Partial<FormSlice>): FormSlices => ({
  ...forms,
  [key]: { ...forms[key], ...update },
});

/** The forms without their requests: one that was under way or failed starts anew. */
const atRest = (forms: FormSlices) => withEach(forms, { isLoading: false, error: null });

const withEach = (forms: FormSlices, update: Partial<FormSlice>) =>
  Object.fromEntries(
    Object.entries(forms).map(([key, slice]) => [key, { ...slice, ...update }]),
  ) as FormSlices;

function isAtRest(records: FormsState['resources']): boolean {
  return Object.values(records)
    .flatMap((ofKey) => Object.values(ofKey))
    .every(({ isLoading, error }) => !isLoading && error === null);
}
