/**
 * The wizard for the tax forms W-8BEN and W-9. It stands inside `FormPage`, which has loaded the form and the
 * participant, and shows loader and error panel of the form's own requests.
 *
 * - Read with `useFormsState(({ form, sessionVariable }) => …)`: the fields are in `form.wTaxForm.data`.
 * - Write with `useFormsStore().dispatch(changeFields('wTaxForm', { 'address.city': writtenField(text, error) }))`,
 *   `updateSession({ wFormStep: … })`; `newField(value)` puts a field back.
 * - Fetch with `useResource('countries', { category: 'CDB' })`, 'participantDetail', 'companySettings',
 *   'configProperties'. Records of different queries never mix.
 * - Ask the services about the form with `sendForForm` and `wTaxRequests`; the body is made there.
 * - Draw with `engine/fields` (`FormFields`, `FormField`, `FormRadioGroup`, `InfoText`, `LinkText`, `LabelValue`),
 *   `FormModal`, `FailurePanel`; check with `engine/rules`; `useWireForm()` tells preview and `handleOnNext`.
 */
export function WTaxForm() {
  return null;
}
