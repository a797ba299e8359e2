/*
 * Draws the phone: a first web view that stays mounted, the tabs below it, and over them a modal
 * page, the menu or a notice when there is one. usePhone holds the route, modal, notice and log,
 * and gets refs to both frames so that it can tell whose messages it hears. Only the open menu is
 * state of this component.
 */
import { useRef, useState } from 'react';
import { MessageLog } from './MessageLog.tsx';
import { PageFrame } from './PageFrame.tsx';
import styles from './Phone.module.css';
import { PhoneTabs } from './PhoneTabs.tsx';
import { MenuSheet, NoticeSheet } from './Sheet.tsx';
import type { Situation } from './situation.ts';
import { usePhone } from './usePhone.ts';

/** A phone with the mobile app in it, and the log of what its pages asked of the phone. */
export function Phone({ situation }: { situation: Situation }) {
  const screen = useRef<HTMLIFrameElement>(null);
  // Null while no modal is open, so usePhone then listens to the screen alone.
  const modalFrame = useRef<HTMLIFrameElement>(null);
  const phone = usePhone(situation, screen, modalFrame);
  const { route, modal, notice } = phone;
  // Kept from the first render. usePhone writes later routes into the frame's hash itself; an
  // address that followed the route would navigate the frame a second time.
  const [firstPage] = useState({ appName: 'mobileUI', route });
  const [hasMenu, setHasMenu] = useState(false);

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
          <PhoneTabs route={route} onOpen={phone.open} onOpenMenu={() => setHasMenu(true)} />
          {modal && (
            <div key={modal.id} className={styles.modal} role="dialog" aria-label="Modal">
              <button type="button" className={styles.close} onClick={() => phone.closeModal(null)}>
                Close
              </button>
              <PageFrame ref={modalFrame} page={modal} situation={situation} title="Modal page" />
            </div>
          )}
          {hasMenu && <MenuSheet onOpen={phone.open} onClose={() => setHasMenu(false)} />}
          {notice && <NoticeSheet notice={notice} onClose={phone.dismissNotice} />}
        </div>
      </section>
      <MessageLog messages={phone.log} />
    </>
  );
}
