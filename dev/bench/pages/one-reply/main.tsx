/*
 * Sends one request, named by the part of the address after "#", and draws the reply as plain
 * lists. With "start" it asks on mount; with another first word it shows a button and asks when
 * that is pressed.
 */
import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';

/** The address says what to ask for and when, such as "#start/GET/activities/v1/activities/all". */
const [when, method, ...path] = location.hash.slice(1).split('/');

async function ask(): Promise<Record<string, unknown>[]> {
  const reply = await fetch(`/QIROVA/${path.join('/')}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: method === 'POST' ? '[]' : null,
  });
  // A single record becomes a list of one, while a list of records stays as it is.
  return [await reply.json()].flat();
}

function Reply() {
  const [records, setRecords] = useState<Record<string, unknown>[]>();
  useEffect(() => {
    if (when === 'start') ask().then(setRecords);
  }, []);

  // Undefined means that no reply is in yet. An empty reply is an empty list, which passes this
  // check and still shows "That is all".
  if (!records)
    return (
      <button type="button" onClick={() => ask().then(setRecords)}>
        Show
      </button>
    );
  return (
    <>
      {records.map((record, index) => (
        <ul key={index}>
          {Object.entries(record).map(([name, value]) => (
            <li key={name}>
              {name}: {String(value)}
            </li>
          ))}
        </ul>
      ))}
      <p>That is all</p>
    </>
  );
}

const element = document.getElementById('page');
if (element) createRoot(element).render(<Reply />);
