import type { ReactNode } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import './alerts.css';

export type AlertType = 'warning' | 'error' | 'success' | 'info';

const ICONS = {
  warning: 'subject-warning',
  error: 'alert-error',
  success: 'alert-success',
  info: 'alert-info',
} satisfies Record<AlertType, string>;

export interface AlertBodyProps {
  type?: AlertType;
  size?: 'small' | 'large' | 'flex';
  /** Called by the close button, which only an alert with this callback has. */
  onClose?: () => void;
  /** The id of the message. */
  contentId?: string;
  children: ReactNode;
}

/** A message beside the icon of its type. */
export function AlertBody({
  type = 'success',
  size = 'small',
  onClose,
  contentId,
  children,
}: AlertBodyProps) {
  const name = `gc-alert-abstract ${size} ${type}`;
  return (
    <div className={name} data-unique={name}>
      {onClose && (
        <button
          type="button"
          aria-label="Close"
          className="gc-close-button"
          data-unique="gc-close-button"
          onClick={onClose}
        >
          <SpriteIcon name="close" />
        </button>
      )}
      <SpriteIcon name={ICONS[type]} className="gc-icon" data-unique="gc-icon" />
      <div id={contentId} className="gc-alert-content-container">
        {children}
      </div>
    </div>
  );
}
