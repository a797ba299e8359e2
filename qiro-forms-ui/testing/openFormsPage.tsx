import { type StandInPhone, standIn } from '@zek/dev/testing';
import { onTestFinished } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { transitionsEnd } from '../engine/transitionsEnd.ts';
import { queryClient } from '../menu/menuQueries.ts';
import { FormsApp } from '../page/FormsApp.tsx';

type Participant = Parameters<typeof standIn>[0];

/**
 * Opens the forms page at an address, for a participant of whom no form is on file. `prepare` can change what the
 * services answer to the first requests.
 */
export async function openFormsPage(
  route: string,
  participant: Participant = 'almostNothing',
  prepare: (phone: StandInPhone) => void = () => {},
) {
  const phone = standIn(participant);
  prepare(phone);
  window.location.hash = route;
  const { unmount } = await render(<FormsApp />);
  onTestFinished(async () => {
    await unmount();
    window.location.hash = '';
    queryClient.clear();
  });
  return { phone, ...participantActions(phone) };
}

/** Puts other values into one section of the instructions on file. */
export const withStored = (section: string, stored: object) => (services: StandInPhone) =>
  services.answer('/latest', async (request, respond) => {
    const { status, payload } = await respond(request);
    const form = Object(payload);
    return { status, payload: { ...form, [section]: { ...form[section], ...stored } } };
  });

/** Presses a control at once, as a key does, also where a loader covers it. */
export const press = (control: Locator) =>
  control.element().dispatchEvent(new MouseEvent('click', { bubbles: true }));

/** What a participant does with a form, by what its controls are called. */
export function participantActions(phone: StandInPhone) {
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();
  return {
    tap,
    /** Opens the section that a label stands in the header of. */
    async openSection(label: string) {
      await page.getByRole('button', { name: label, exact: false }).click();
      // What is pressed while it still unfolds may move away below the pointer.
      await transitionsEnd();
    },
    async fill(values: Readonly<Record<string, string>>) {
      for (const [label, value] of Object.entries(values)) {
        await page.getByRole('textbox', { name: label, exact: true }).fill(value);
      }
    },
    choose: (list: string, name: string) => page.getByRole('combobox', { name: list }).selectOptions(name),
    pick: (name: string) => page.getByRole('radio', { name, exact: true }).click(),
    authorize: () => page.getByRole('checkbox', { name: /^I hereby authorize/ }).click(),
    messages: () =>
      Array.from(document.querySelectorAll('[data-testid=error-message]'), ({ textContent }) => textContent),
    /** The body of the latest save, with the time of the submission taken out. */
    savedBody() {
      const { body } = phone.requestsTo('PUT').at(-1) ?? {};
      const { submissionDate, ...form } = Object(body);
      return form;
    },
  };
}
