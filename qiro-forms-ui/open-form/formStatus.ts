import { formKeyOf } from './formSlices.ts';
import { FORMS } from './forms.ts';
import type { FormsState } from './formsStore.ts';
import { resources } from './requests/resources.ts';

export const needsCountries = ({ sessionVariable: { formType } }: FormsState): boolean =>
  FORMS[formType].needsCountries === true;

/** Everything without which the open form cannot be shown. */
const recordsOf = (state: FormsState) => [
  state.form[formKeyOf(state.sessionVariable.formType)],
  resources.select(state, 'participantDetail'),
  ...(needsCountries(state) ? [resources.select(state, 'countryCurrency')] : []),
];

export const isLoaded = (state: FormsState) =>
  recordsOf(state).every(({ dataDidInvalidate }) => !dataDidInvalidate);

/** Whether the open form can be used, waits for the services, or has to say that they failed. */
export function formStatus(state: FormsState): 'ready' | 'busy' | 'failed' {
  const records = recordsOf(state);
  const isBusy = records.some(
    ({ isLoading, dataDidInvalidate, error }) => isLoading || (dataDidInvalidate && error === null),
  );
  if (isBusy) return 'busy';
  return records.some(({ error }) => error !== null) ? 'failed' : 'ready';
}
