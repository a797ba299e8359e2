import type { ReactNode } from 'react';
import { microFrontends, type OpenPage } from './microFrontends.ts';
import type { Notice } from './notices.ts';
import styles from './Sheet.module.css';

interface SheetProps {
  title: string;
  closeText: string;
  onClose: () => void;
  children: ReactNode;
}

/** A native sheet at the lower end of the phone. */
function Sheet({ title, closeText, onClose, children }: SheetProps) {
  return (
    <div className={styles.shade}>
      <div className={styles.sheet} role="dialog" aria-label={title}>
        <h2>{title}</h2>
        {children}
        <button type="button" onClick={onClose}>
          {closeText}
        </button>
      </div>
    </div>
  );
}

/** Says what the phone app would do here. */
export function NoticeSheet({ notice, onClose }: { notice: Notice; onClose: () => void }) {
  const { title, text, file } = notice;
  return (
    <Sheet title={title} closeText="OK" onClose={onClose}>
      <p>{text}</p>
      {file && (
        <a href={file} target="_blank" rel="noreferrer">
          Open
        </a>
      )}
    </Sheet>
  );
}

/** What the phone app opens by itself, when something outside the pages asks for it. */
const MENU = ['transactionUI', 'educationUI', 'speedbumpsUI', 'yt_sigfig_iframe', 'fastlink', 'pfm'];

/** Offers the pages that no tab leads to. */
export function MenuSheet({ onOpen, onClose }: { onOpen: (page: OpenPage) => void; onClose: () => void }) {
  return (
    <Sheet title="More" closeText="Cancel" onClose={onClose}>
      {MENU.map((appName) => (
        <button
          key={appName}
          type="button"
          onClick={() => {
            onClose();
            onOpen({ appName, route: null });
          }}
        >
          {microFrontends[appName]?.title}
        </button>
      ))}
    </Sheet>
  );
}
