import { useRef, useState } from 'react';
import { MessageLog } from './MessageLog.tsx';
import { NoticeSheet } from './NoticeSheet.tsx';
import { PageFrame } from './PageFrame.tsx';
import styles from './Phone.module.css';
import type { Situation } from './situation.ts';
import { usePhone } from './usePhone.ts';

const TABS = [
  { route: '/holdings', label: 'Holdings', icon: 'M5 20v-8m7 8V4m7 16V9' },
  { route: '/activity', label: 'Activity', icon: 'M3 12h4l3-8 4 16 3-8h4' },
];

/** A phone with the mobile app in it, and the log of what its pages asked of the phone. */
export function Phone({ situation }: { situation: Situation }) {
  const screen = useRef<HTMLIFrameElement>(null);
  const modalFrame = useRef<HTMLIFrameElement>(null);
  const phone = usePhone(situation, screen, modalFrame);
  const { route, modal, notice } = phone;
  const [firstPage] = useState({ appName: 'mobileUI', route });

  return (
    <>
      <section className={styles.phone} aria-label="Phone">
        <div className={styles.display}>
          <div className={styles.statusBar} aria-hidden="true">
            <span>9:41</span>
            <span className={styles.camera} />
            <span className={styles.battery} />
          </div>
          <PageFrame ref={screen} page={firstPage} situation={situation} title="Screen" />
          <nav className={styles.tabBar} aria-label="Phone tabs">
            {TABS.map((tab) => (
              <button
                key={tab.route}
                type="button"
                aria-current={route.startsWith(tab.route) && 'page'}
                onClick={() => phone.showRoute(tab.route)}
              >
                <svg viewBox="0 0 24 24" aria-hidden="true">
                  <path d={tab.icon} />
                </svg>
                {tab.label}
              </button>
            ))}
            <button type="button" onClick={phone.openForms}>
              <svg viewBox="0 0 24 24" aria-hidden="true">
                <path d="M6 3h9l4 4v14H6zM9 11h7m-7 4h7" />
              </svg>
              Forms
            </button>
          </nav>
          {modal && (
            <div key={modal.id} className={styles.modal} role="dialog" aria-label="Modal">
              <button type="button" className={styles.close} onClick={() => phone.closeModal(null)}>
                Close
              </button>
              <PageFrame ref={modalFrame} page={modal} situation={situation} title="Modal page" />
            </div>
          )}
          {notice && <NoticeSheet notice={notice} onClose={phone.dismissNotice} />}
        </div>
      </section>
      <MessageLog messages={phone.log} />
    </>
  );
}
