import { classes } from '@zek/responsive-common-ui/classes';
import type { ReactNode } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import type { FlyoutKind } from './placeFlyout.ts';

/** How much of a panel's height its title and footer take. */
const FRAME_HEIGHT = 141;

/** An entry of a menu. */
export interface FlyoutAction {
  id: string;
  link: string;
  name: string;
}

export interface FlyoutContentProps {
  /** The end of the marks by which tests find the parts of the flyout. */
  dataUniqueId: string;
  /** What the panel shows; without it, what the anchor shows. */
  content?: ReactNode;
  children?: ReactNode;
  title?: ReactNode;
  titleIcon?: string;
  actions?: FlyoutAction[];
  width?: string | number;
  /** The height of a panel with its title and footer. */
  height?: string | number;
  disabled?: boolean;
  classNameAreaTitle?: string;
  classNameAreaFooter?: string;
}

interface Props extends FlyoutContentProps {
  type: FlyoutKind;
  onClose: () => void;
}

/** What a flyout's panel shows beside its arrow. */
export function FlyoutContent(props: Props) {
  const { type, dataUniqueId: id, width = 'auto' } = props;
  const isFramed = type === 'area' || type === 'global' || type === 'warning';
  return (
    <div
      className={classes(
        'gc-flyout-content',
        type === 'area' && 'gc-flyout-area',
        type === 'warning' && 'gc-flyout-warning',
      )}
      data-unique={`gc-flyout-content-${id}`}
    >
      {isFramed ? (
        <FramedBody {...props} />
      ) : (
        <div
          className={classes('gc-flyout default', width === 'auto' && 'text-nowrap')}
          data-unique={`gc-flyout-${id}`}
        >
          {type === 'menu' ? <ActionList {...props} /> : props.content || props.children}
        </div>
      )}
    </div>
  );
}

function ActionList({ actions = [], dataUniqueId: id }: Props) {
  return (
    <ul className="gc-flyout-action-list" data-unique={`gc-flyout-action-list-${id}`}>
      {actions.map((action) => (
        <li
          key={action.id}
          className="gc-flyout-action-item"
          data-unique={`gc-flyout-action-item-${action.id}-${id}`}
        >
          <a
            href={action.link}
            className="gc-flyout-action-item-link"
            data-unique={`gc-flyout-action-item-link-${action.id}-${id}`}
          >
            {action.name}
          </a>
        </li>
      ))}
    </ul>
  );
}

/** A body between a title and a footer. */
function FramedBody({
  type,
  dataUniqueId: id,
  content,
  children,
  title,
  titleIcon = 'alert-error',
  height = 0,
  disabled = false,
  classNameAreaTitle,
  classNameAreaFooter,
  onClose,
}: Props) {
  const isWarning = type === 'warning';
  const kind = isWarning ? 'warning' : 'area';
  const bodyHeight = Number(height) - FRAME_HEIGHT;
  const titled = title ? 'title' : 'no-title';
  return (
    <div className={`gc-flyout-${kind}-wrapper`} data-unique={`gc-flyout-${kind}-wrapper-${id}`}>
      <div
        className={`gc-flyout-${kind}-header ${title ? `${kind}-title` : 'no-title'}`}
        data-unique={`gc-flyout-${kind}-header-${title ? `${kind}-title` : ''}-${id}`}
      >
        {isWarning ? (
          <div
            className="gc-flyout-warning-icon-container"
            data-unique={`gc-flyout-warning-icon-container-${id}`}
          >
            <SpriteIcon name={titleIcon} className={`kol-icon-${titleIcon} gc-flyout-kol-icon-vertical`} />
          </div>
        ) : (
          <button
            type="button"
            aria-label="Close"
            disabled={disabled}
            className={classes('gc-btn-close-wrapper', disabled && 'disabled', !title && 'no-title')}
            data-unique={`gc-btn-close-wrapper-${disabled ? 'disabled' : 'enabled'}-${titled}-${id}`}
            onClick={onClose}
          />
        )}
        {title && (
          <div
            className={classes(`gc-flyout-${kind}-title`, classNameAreaTitle)}
            data-unique={`gc-flyout-${kind}-title-${id}`}
          >
            {title}
          </div>
        )}
      </div>
      <div
        className={`gc-flyout-${kind}-container`}
        style={{ height: bodyHeight >= 0 ? bodyHeight : undefined }}
        data-unique={`gc-flyout-${kind}-container-${id}`}
      >
        {content || children}
      </div>
      <div
        className={`gc-flyout-${kind}-footer ${classNameAreaFooter || 'default'}`}
        data-unique={`gc-flyout-${kind}-footer-${id}`}
      />
    </div>
  );
}
