import './NotificationSimple.css';

export interface NotificationSimpleProps {
  children: string;
}

/** A notice in place of what it is about. */
export function NotificationSimple({ children }: NotificationSimpleProps) {
  return <div className="homepage-notification-simple">{children}</div>;
}
