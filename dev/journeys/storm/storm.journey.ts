import { expect, test } from 'vitest';
import { inPhoneApp } from '../../browser/inPhoneApp.ts';
import { answerRequests, send } from '../answerRequests.ts';
import { openPage, preparePhones } from '../openPhone.ts';
import { screens } from './screens.ts';
import { troubles } from './troubles.ts';

preparePhones();

/** `npm run storm` sends every trouble to every screen, `npm test` a fixed sample. */
const isWhole = import.meta.env.MODE === 'whole';

const visits = Object.entries(troubles)
  .flatMap(([trouble, { answer, isRefusal }]) =>
    screens.map((screen) => ({ ...screen, trouble, answer, isRefusal })),
  )
  .map((visit, number) => ({
    ...visit,
    number,
    place: visit.press ? `"${visit.press}" at ${visit.at}` : visit.at,
  }))
  .filter(({ number }) => isWhole || number % 16 === 0);

test.for(visits)('$trouble leave a way on: $place', async (visit) => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  let isStormy = !visit.press;
  // Of what a page asks for at its start, each visit loses another third: what is left leads further.
  const isStruck = (path: string) => isStormy && (visit.press || (path.length + visit.number) % 3 === 0);
  await answerRequests(page, {
    answer: (route, ask, path) => (isStruck(path) ? visit.answer(route, ask) : send(route, ask())),
  });

  await page.clock.install();
  await page.goto(`/dist/qiro-latest/${visit.at}`);
  await visit.open?.(page);
  if (visit.press) {
    const button = page.getByRole('button', { name: visit.press }).first();
    await button.waitFor();
    isStormy = true;
    await button.click();
  }
  await page.waitForLoadState('networkidle');
  // The phone app never tells a page that an answer is lost.
  if (visit.trouble === 'no answers') await page.clock.fastForward('02:00');
  await page.locator('button, a[href], input').filter({ visible: true }).first().waitFor();
  if (visit.isRefusal) expect(await page.getByText(/successfully|Communication declined/).count()).toBe(0);
});
