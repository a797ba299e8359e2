import { reply, type StandInPhone } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, previous } from '#line';
import { openPortal } from '#testing/openPortal.tsx';

const sent = ({ requests }: StandInPhone) => requests.map(({ method, path }) => `${method} ${path}`);

const CONTENT = '/education-content/sample';
const CHOICE = '&awardTypeIds=RSA,OPT,ESPP,PSA&blockFinancialWellness=false';
const phoneRequests = [
  'GET /participant-content/company-settings',
  'GET /participant-content/participant-info-aggregated',
  `GET ${CONTENT}/keyvalues`,
  `GET ${CONTENT}/dashboard?id=awardeducation&restrictForMobile=true${CHOICE}`,
];

test.each([
  { name: 'the current build', line: current, isWide: true, requests: phoneRequests },
  { name: 'the build before it', line: previous, requests: phoneRequests },
  { name: 'the earlier build on a phone', line: earlier, requests: phoneRequests },
  {
    name: 'the earlier build on a desktop',
    line: earlier,
    isWide: true,
    requests: [
      'POST /api.do',
      'POST /api.do',
      `GET ${CONTENT}/keyvalues`,
      `GET ${CONTENT}/dashboard?id=awardeducation${CHOICE}`,
    ],
  },
])('$name starts with its requests, one after another', async ({ line, isWide, requests }) => {
  const { phone } = await openPortal('/', { line, isWide });
  await expect.element(page.getByRole('heading', { name: 'Recommended for You' })).toBeVisible();
  // Parts of the page may ask for more by now.
  expect(sent(phone).slice(0, requests.length)).toEqual(requests);
  await expect.poll(() => document.querySelector(`[data-version="${line.version}"]`)).not.toBeNull();
});

test('the phone app and the older web application are asked in their own ways', async () => {
  const { phone } = await openPortal();
  const uri = '/QIROVA/participant-content/v1/participant-content/company-settings';
  expect(phone.handed[0]).toEqual({
    action: 'fetch',
    id: expect.stringMatching(new RegExp(`^fetch-\\d{13}-${uri}$`)),
    value: { method: 'GET', uri, body: null },
  });

  const { phone: desktop } = await openPortal('/', { line: earlier, isWide: true });
  expect(desktop.requests.slice(0, 2).map(({ body }) => body)).toEqual([
    { requestUri: '/v1/participantContent/company/companySettings', body: '{}' },
    { requestUri: '/v1/participantContent/getParticipantInfoAggregated', body: '{}' },
  ]);
});

test.each([
  {
    name: 'a company that says nothing of financial wellness',
    prepare: (phone: StandInPhone) => void phone.answer('/company-settings', reply({})),
    query:
      '?id=awardeducation&restrictForMobile=true&awardTypeIds=RSA,OPT,ESPP,PSA&blockFinancialWellness=true',
  },
  {
    name: 'a participant without awards',
    prepare: (phone: StandInPhone) =>
      void phone.answer('/participant-info-aggregated', reply({ awards: [], bookmarks: null })),
    query: '?id=awardeducation&restrictForMobile=true&awardTypeIds=&blockFinancialWellness=false',
  },
  {
    name: 'a participant whose record is odd in places',
    prepare: (phone: StandInPhone) =>
      void phone.answer(
        '/participant-info-aggregated',
        reply({ participantInfo: 'odd', awards: [null, [], { name: 'RSA' }], bookmarks: 'odd' }),
      ),
    query: '?id=awardeducation&restrictForMobile=true&awardTypeIds=RSA&blockFinancialWellness=false',
  },
  {
    name: 'the dashboard for everybody',
    prepare: () => sessionStorage.setItem('qiro.kc.view', 'financialwellness'),
    query: '?id=financialwellness&restrictForMobile=true',
  },
])('$name gets its dashboard', async ({ prepare, query }) => {
  const { phone } = await openPortal('/', { prepare });
  expect(sent(phone).at(-1)).toBe(`GET ${CONTENT}/dashboard${query}`);
});

test.each([
  ['the company settings', '/company-settings', reply({}, 500), 1],
  ['the participant', '/participant-info-aggregated', reply({ participantInfo: {} }), 2],
  ['the texts', '/keyvalues', reply({}), 3],
  ['the dashboard', '/dashboard', reply({ statusCode: 500 }), 4],
])('without %s the portal says that it cannot start', async (_, address, answer, requests) => {
  const { phone } = await openPortal('/', { prepare: (asked) => void asked.answer(address, answer) });
  await expect.element(page.getByText(/^Sorry, we are currently unable to display/)).toBeVisible();
  expect(phone.requests).toHaveLength(requests);
  expect(document.querySelector('main')).toBeNull();
});

test('an address that is no page shows nothing', async () => {
  const { store } = await openPortal('/awardtype/a/b/c/d');
  expect(store.getState().dashboard).not.toBeNull();
  expect(document.querySelector('[data-version]')).toBeNull();
});
