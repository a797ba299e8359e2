/*
 * Draws a bare React summary of holdings with totals for each kind of award. On mount it asks for
 * the grants of each kind and for the other data at the same time, and puts the rows into the
 * state only when every one of these replies is there. The requests for actions follow and hold
 * nothing up.
 */
import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';

/**
 * Each key ends the address of its grants. In each list the title comes first, and the names after
 * it are members of a grant to add up. The order here is the order of the rows, so "Performance
 * Cash" is drawn last.
 */
const awards = {
  restricted: [
    'Restricted Stock Awards/Units',
    'awardsUnitsGranted',
    'awardsUnitsVested',
    'awardsUnitsUnvested',
  ],
  options: ['Stock Options', 'optionsGranted', 'optionsOutstanding', 'optionsVested', 'pendingExercisable'],
  SAR: ['Stock Appreciation Rights', 'sarsGranted', 'sarsOutstanding', 'sarsVested', 'sarsExercisable'],
  'restricted-cash': ['Restricted Cash', 'todayValue'],
  performance: [
    'Performance Stock Awards/Units',
    'unitsGranted',
    'unitsAttained',
    'unitsVested',
    'unitsUnvested',
  ],
  'performance-cash': ['Performance Cash', 'todayValue'],
};

/** What the app asks for besides the awards before it shows the summary. */
const others = [
  ['GET', 'market/v1/market/stock-quote'],
  ['GET', 'platform-services/v1/platform-services/platform-currency-summary'],
  ['GET', 'participants/v1/participants/participant-summary'],
  ['GET', 'asset-summary/v1/asset-summary/asset-value'],
  ['POST', 'other-holdings-service/v1/other-holdings/summary'],
  ['POST', 'shares/v1/shares/summary'],
  ['POST', 'company/v1/company/company-cct-settings'],
] as const;

/** What may be done with the holdings, asked for once they are known. */
const actions = ['grants', 'shares', 'other-holdings'];

/**
 * The body goes out with POST alone, because `fetch` rejects a GET request that has one.
 */
const request = async (method: string, path: string, body = '[]') => {
  const reply = await fetch(`/QIROVA/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: method === 'POST' ? body : null,
  });
  return reply.json();
};

function Summary() {
  const [rows, setRows] = useState<string[][]>([]);
  useEffect(() => {
    const lists = Object.entries(awards).map(async ([type, [title = '', ...members]]) => {
      const grants: Record<string, number>[] = await request('POST', `grants/v1/grants/${type}`);
      // A grant without the member counts as 0. Grants with 1,000 and 234 in `unitsVested` give
      // the line "unitsVested: 1,234".
      const sum = (member: string) => grants.reduce((total, grant) => total + (grant[member] ?? 0), 0);
      return [title, ...members.map((member) => `${member}: ${sum(member).toLocaleString('en-US')}`)];
    });
    // `Promise.all` keeps the order of `awards`, whichever reply comes first. Only the first
    // result, the rows, is used; the other replies just have to arrive.
    Promise.all([Promise.all(lists), ...others.map(([method, path]) => request(method, path))]).then(
      ([loaded]) => {
        // Nothing awaits these, so the rows are set without their replies.
        for (const holdings of actions)
          request('POST', `actions/v1/actions/${holdings}/summary`, '{"actionsRequests":[]}');
        setRows(loaded);
      },
    );
  }, []);

  return (
    <ul>
      {rows.map(([title, ...lines]) => (
        <li key={title}>
          <h2>{title}</h2>
          {lines.map((line) => (
            <p key={line}>{line}</p>
          ))}
        </li>
      ))}
    </ul>
  );
}

const element = document.getElementById('page');
if (element) createRoot(element).render(<Summary />);
