/*
 * Checks which copy of React a container's modules get, using plain objects as the page's share
 * scope. The example module hands back what it finds in the shared `taken` record, which get()
 * fills before it loads the module.
 */
import React, { version } from 'react';
import { expect, test, vi } from 'vitest';
import { createContainer } from './createContainer.ts';
import { taken } from './taken.ts';

/** Its module says which React it has found. */
const createExample = () => createContainer('example', { './spa': async () => taken.react });

test.each([
  { page: 'just this React', offered: version, isTaken: true },
  { page: 'an older React', offered: '19.0.0', isTaken: false },
])('an app in a page with $page runs with the one that it was made for', async ({ offered, isTaken }) => {
  // Equal in content but another object, so that toBe can tell the page's React from the imported
  // one.
  const pageReact = { ...React };
  const scope = { react: { [offered]: { get: () => () => pageReact } } };
  const container = createExample();
  container.init(scope);
  const give = await container.get('./spa');
  expect(give()).toBe(isTaken ? pageReact : React);
  expect(Object.keys(scope.react)).toEqual([offered]);
});

test('two apps with the same React and kit share one copy of both', async () => {
  const [first, second] = [createExample(), createExample()];
  const scope: Parameters<typeof first.init>[0] = {};
  first.init(scope);
  await first.get('./spa');
  const react = { ...React };
  // The first container has left its offers in the scope. Giving them a marked copy shows that the
  // second takes what is offered there instead of loading its own.
  for (const offers of Object.values(scope)) {
    for (const offer of Object.values(offers ?? {})) offer.get = () => () => ({ react });
  }
  second.init(scope);
  expect((await second.get('./spa'))()).toBe(react);
});

test('a page finds the kit under its name and release', async () => {
  const scope: Parameters<ReturnType<typeof createExample>['init']>[0] = {};
  createExample().init(scope);
  const give = await scope['@zek/responsive-common-ui']?.['2.4.0']?.get();
  expect(give?.()).toHaveProperty('RCurrency');
});

test('an app whose libraries could not be loaded can be asked for again', async () => {
  const get = vi.fn(async () => () => React).mockRejectedValueOnce(new Error('The network was lost'));
  const container = createExample();
  container.init({ react: { [version]: { get } } });
  await expect(container.get('./spa')).rejects.toThrow('lost');
  // The failed attempt must not be kept: once() forgets a rejected promise, so this call asks the
  // page again and gets the second, successful answer.
  expect((await container.get('./spa'))()).toBe(React);
});
