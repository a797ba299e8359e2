import './NotificationSimple.css';

export interface NotificationSimpleProps {
  children: string;
}

/** A notice where holdings would stand, such as that there are none. */
export function NotificationSimple({ children }: NotificationSimpleProps) {
  return <div className="homepage-notification-simple">{children}</div>;
}
