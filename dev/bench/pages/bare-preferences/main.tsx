/*
 * Draws a bare React version of a wizard's first step, a choice between transaction modes. On
 * mount it sends all its requests at once and waits for every reply, though only the preferences
 * are used. Until then `modes` is empty and nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';

/** What the wizard asks for before it shows the step, with the preferences first. */
const requests = [
  [
    'participant-action/v1/participant-action/user-preferences',
    {
      productIdentifier: '',
      productCategory: '',
      productCategoryCode: '',
      grantNumber: '',
      moveCashAmount: 0,
    },
  ],
  ['properties/v1/properties', { keys: [], keyPrefixes: ['orderentryagreements', 'attest'], language: 'en' }],
  ['participants/v1/participants/participant-summary'],
  ['taxes/v1/taxes/w-tax-form'],
  ['company/v1/company/company-cct-settings', [{ sofCode: 4831 }, { sofCode: 4822 }]],
  ['platform-services/v1/platform-services/sof-code', [4863, 4864, 4865, 4866]],
] as const;

/**
 * A mode that is not listed here still gets its radio button, but no words beside it.
 */
const names: Readonly<Record<string, string>> = {
  REAL: 'Start a transaction',
  MODEL: 'Model a transaction',
};

/**
 * An entry without a second item is sent as GET and without a body; one with it is sent as POST,
 * with the item as JSON.
 */
const ask = async ([path, body]: (typeof requests)[number]) => {
  const reply = await fetch(`/QIROVA/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { 'Content-Type': 'application/json' },
    body: body ? JSON.stringify(body) : null,
  });
  return reply.json();
};

function Preferences() {
  const [modes, setModes] = useState<string[]>([]);
  useEffect(() => {
    // The reply is picked by its place, so the preferences have to stay the first entry of
    // `requests`. If one request fails, the modes are never set.
    Promise.all(requests.map(ask)).then(([preferences]) => {
      const offered: { transactionMode: string }[] = preferences.userPreferencesDto;
      setModes(offered.map(({ transactionMode }) => transactionMode));
    });
  }, []);

  return (
    modes.length > 0 && (
      <>
        <h1>Do you want to do a real or model a transaction?</h1>
        {modes.map((mode) => (
          <label key={mode}>
            <input type="radio" name="mode" /> {names[mode]}
          </label>
        ))}
        <button type="button">Next</button>
      </>
    )
  );
}

const element = document.getElementById('page');
if (element) createRoot(element).render(<Preferences />);
