import { useState } from 'react';
import { Phone } from './Phone.tsx';
import { prepareStorage } from './prepareStorage.ts';
import { SituationSwitches } from './SituationSwitches.tsx';
import styles from './StandIn.module.css';
import { readSituation, type Situation } from './situation.ts';

/** The stand-in phone on a desk: the switches that set the situation, the phone, and what it was told. */
export function StandIn() {
  const [situation, setSituation] = useState(() => readSituation(location.search));
  const { services, phone, ...restarting } = situation;
  // Before the phone loads its pages, which read it at once.
  prepareStorage(situation);

  const change = (next: Situation) => {
    history.replaceState(null, '', `?${new URLSearchParams(next)}${location.hash}`);
    setSituation(next);
  };

  return (
    <main className={styles.desk} data-phone={phone}>
      <header className={styles.panel}>
        <h1 className={styles.title}>QIROVA on a phone</h1>
        <p className={styles.introduction}>
          The phone app and the participant services are stand-ins with sample data. On a desktop there are{' '}
          <a href="/dev/desktop/index.html">the holdings</a> and{' '}
          <a href="/earlier/qiro-awards-education-ui/entry/index.html">awards education</a>.
        </p>
        <SituationSwitches situation={situation} onChange={change} />
      </header>
      {/* The services and the window may change under a running page; everything else starts the phone anew. */}
      <Phone key={Object.values(restarting).join()} situation={situation} />
    </main>
  );
}
