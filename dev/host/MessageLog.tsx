import { type HostMessage, isRecord } from '@zek/responsive-common-ui/host';
import { useState } from 'react';
import { shortPath, toServiceRequest } from '../services/index.ts';
import styles from './MessageLog.module.css';
import type { LoggedMessage } from './usePhone.ts';

/** What the pages asked of the phone, newest first. Analytics have a list of their own. */
export function MessageLog({ messages }: { messages: readonly LoggedMessage[] }) {
  const [showsAnalytics, setShowsAnalytics] = useState(false);
  const shown = messages.filter(({ message }) => (message.action === 'analytics') === showsAnalytics);

  return (
    <section className={styles.log} aria-label="Messages">
      <header className={styles.header}>
        <h2>Messages to the phone</h2>
        <label>
          <input
            type="checkbox"
            checked={showsAnalytics}
            onChange={() => setShowsAnalytics(!showsAnalytics)}
          />
          Analytics
        </label>
      </header>
      {shown.length === 0 && <p className={styles.empty}>None yet</p>}
      <ol className={styles.messages} data-testid="messages">
        {shown.map((entry) => (
          <LogEntry key={entry.number} {...entry} />
        ))}
      </ol>
    </section>
  );
}

function LogEntry({ message, reply }: LoggedMessage) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <li data-action={message.action}>
      <details onToggle={({ currentTarget }) => setIsOpen(currentTarget.open)}>
        <summary>
          <b>{message.action}</b>
          <span>{summary(message)}</span>
          {message.action === 'fetch' && (
            <output data-failed={(reply && reply.status >= 400) || undefined}>{reply?.status ?? '…'}</output>
          )}
        </summary>
        {isOpen && <pre>{JSON.stringify({ ...readable(message), reply }, null, 2)}</pre>}
      </details>
    </li>
  );
}

/** A request by its method and path without what all have in common; anything else by its value. */
function summary({ value }: HostMessage): string {
  if (!isRecord(value) || typeof value.uri !== 'string') {
    return typeof value === 'string' ? value : JSON.stringify(value);
  }
  const { method, url } = toServiceRequest(value);
  return `${method} ${decodeURIComponent(shortPath(url))}`;
}

/** The message with its request body as a value, not as text within text. */
function readable(message: HostMessage): HostMessage {
  const { value } = message;
  if (!isRecord(value) || typeof value.body !== 'string') return message;
  return { ...message, value: { ...value, body: JSON.parse(value.body) } };
}
