/*
 * Renders a transfer form from its model in transferForms: header, accordion sections with their
 * fields, the model's notice and the footer. Values come from the store, the model turns them into
 * sections and rows, and an edit goes to changeField together with the store. On opening, the
 * model may also correct stored values. Preview mode shows the sections alone and skips those
 * corrections.
 */
import { AccordionSection } from '@zek/responsive-common-ui';
import { useId, useLayoutEffect } from 'react';
import { fieldAt } from '../engine/field.ts';
import { FormFields } from '../engine/fields/FormFields.tsx';
import { usePreviewMode } from '../engine/previewMode.ts';
import { scrollIntoViewSoon } from '../engine/scrollIntoViewSoon.ts';
import { changeFields, useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { resources } from '../open-form/requests/resources.ts';
import { t } from '../texts/index.ts';
import { changeField } from './changeField.ts';
import { FormFooter } from './FormFooter.tsx';
import { FormHeader } from './FormHeader.tsx';
import { inputsOf } from './transferFormModel.ts';
import { transferForms } from './transferForms.ts';
import { useOpenSections } from './useOpenSections.ts';

/**
 * Titles go by a section's position, not its name; a fifth section would fall back to the first
 * title.
 */
const TITLES = [
  'form:section.title.1',
  'form:section.title.2',
  'form:section.title.3',
  'form:section.title.4',
] as const;

/** One of the forms for transfers, between its instructions and the authorization. */
export function TransferForm({ formType }: { formType: TransferFormType }) {
  const store = useFormsStore();
  const isPreviewMode = usePreviewMode();
  const { data } = useFormsState(({ form }) => form[formType]);
  const groups = useFormsState((state) => resources.select(state, 'countryCurrency').data);
  const form = transferForms[formType];
  // Put before the section name to make an element id that is unique on the page. The accordion
  // and tapHeader must build it the same way, or the scroll finds no element.
  const id = useId();
  // Built anew from the data on each render. One input stored with isValid false is enough to mark
  // its whole section as an error.
  const sections = form.sections(data).map((section) => ({
    ...section,
    isError: inputsOf([section]).some(({ path }) => !fieldAt(data, path).isValid),
  }));
  const { isOpen, toggle } = useOpenSections(sections);

  function tapHeader(name: string) {
    // Where a section above it closes, the opened one moves up, out of view.
    if (!isOpen(name)) scrollIntoViewSoon(() => document.getElementById(id + name), 'start');
    // Must follow the isOpen check, which needs the state from before the tap: only a section that
    // is about to open is scrolled to.
    toggle(name);
  }

  // A layout effect runs before the browser paints, so the values from before a correction don't
  // flash up. It runs again when the form type or groups change.
  useLayoutEffect(() => {
    // A submitted form is shown as it was, without today's corrections.
    if (isPreviewMode) return;
    // Read from the store at this moment instead of from the render, so the data is no dependency
    // of the effect; otherwise every edit would run the opening corrections again.
    const { data } = store.getState().form[formType];
    const changes = transferForms[formType].whenOpened?.(data, groups);
    if (changes) store.dispatch(changeFields(formType, changes));
  }, [store, formType, groups, isPreviewMode]);

  return (
    <>
      {!isPreviewMode && <FormHeader formType={formType} />}
      <div>
        {sections.map(({ name, label, note, introduction, rows, isError }, index) => (
          <AccordionSection
            key={name}
            id={id + name}
            title={t(TITLES[index] ?? TITLES[0])}
            label={
              <span>
                {t(label)}
                {note && <br />}
                {note && t(note)}
              </span>
            }
            isChanged={false}
            isError={isError}
            isStickyHeader
            isOpened={isOpen(name)}
            onHeaderClick={() => tapHeader(name)}
          >
            {introduction}
            <FormFields
              rows={rows}
              data={data}
              options={form.options?.(data, groups)}
              onChange={(path, value) => changeField(store, formType, path, value)}
            />
          </AccordionSection>
        ))}
      </div>
      {!isPreviewMode && form.notice?.()}
      {!isPreviewMode && <FormFooter formType={formType} />}
    </>
  );
}
