import { expect } from 'vitest';
import { inPhoneApp } from '../browser/inPhoneApp.ts';
import { lineFolders } from '../build/lineFolders.ts';
import { listenTo, readFocus } from '../testing/heard.ts';
import { answerRequests, send } from './answerRequests.ts';
import { openPage } from './openPhone.ts';

/**
 * Opens a page for a participant who has nothing but the keyboard and a screen reader. `announced` has what is said while
 * something is handed in, by the end of its address: the reply waits for it. All replies wait for `first`.
 */
export async function openByEar(at: string, announced: Readonly<Record<string, string>> = {}, first = '') {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  const said: string[] = [];
  await page.exposeFunction('hear', (text: string) => said.push(text));
  await page.addInitScript(`(${listenTo})((text) => window.hear(text))`);
  await answerRequests(page, {
    async answer(route, ask, path) {
      const [, text] = Object.entries(announced).find(([end]) => path.endsWith(end)) ?? [];
      if (first) await expect.poll(() => said).toContain(first);
      if (text && route.request().method() !== 'GET') await expect.poll(() => said).toContain(text);
      await send(route, ask());
    },
  });
  await page.goto(`/dist/${lineFolders.current}/${at}`);

  const session = await page.context().newCDPSession(page);
  const focus = () =>
    readFocus((method, values) => session.send(method as 'Runtime.evaluate', values as never));
  /** Goes on with a key until the focus reads so. */
  const find = (heard: string, key = 'Tab') =>
    expect
      .poll(async () => {
        const found = await focus();
        if (!found.includes(heard)) await page.keyboard.press(key);
        return found;
      })
      .toContain(heard);

  return {
    said,
    /** Waits until the focus reads so. */
    hear: (heard: string) => expect.poll(focus).toContain(heard),
    async press(name: string) {
      await find(`button "${name}"`);
      await page.keyboard.press('Enter');
    },
    async pick(question: string, answer: string) {
      await find(`radiogroup "${question}" > radio`);
      await find(`radio "${answer}"`, 'ArrowDown');
      await page.keyboard.press('Space');
    },
    async tick(name: string) {
      await find(`checkbox "${name}"`);
      await page.keyboard.press('Space');
    },
    async type(field: string, text: string) {
      await find(`"${field}"`);
      await page.keyboard.press('ControlOrMeta+A');
      await page.keyboard.type(text);
    },
    /** Chooses from a list of the phone's own. */
    async choose(list: string, option: string) {
      await find(`combobox "${list}"`);
      await page.locator('select:focus').selectOption(option);
    },
    async follow(name: string) {
      await find(`link "${name}`);
      await page.keyboard.press('Enter');
    },
  };
}
