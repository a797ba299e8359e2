/*
 * Chooses the inside of a flyout by its kind. `area`, `global` and `warning` get a frame with
 * header, body and footer, `menu` gets a list of links, and other kinds get a plain box. The
 * components here hold no state: the props pass through whole, and a click on the close button
 * calls `onClose`, which leaves the closing to the owner. The ids that run through the markup end
 * in `dataUniqueId`, so two flyouts with the same one could not be told apart by their marks.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import type { ReactNode } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import { flyoutPart } from './flyoutPart.ts';
import type { FlyoutKind } from './placeFlyout.ts';

/** How much of a panel's height its title and footer take. */
const FRAME_HEIGHT = 141;

/** An entry of a menu. */
export interface FlyoutAction {
  /**
   * Has to be unique within its menu, as it is the React key and part of the marks of the entry
   * and its link.
   */
  id: string;
  link: string;
  name: string;
}

export interface FlyoutContentProps {
  /** The end of the marks by which tests find the parts of the flyout. */
  dataUniqueId: string;
  /** What the panel shows; without it, what the anchor shows. */
  content?: ReactNode;
  /**
   * Also stands in for a `content` that is empty, such as '' or 0. A menu shows neither of them in
   * its panel.
   */
  children?: ReactNode;
  title?: ReactNode;
  /**
   * Shown by the `warning` kind alone, in the place where the other framed kinds have their close
   * button.
   */
  titleIcon?: string;
  /**
   * Read for the `menu` kind alone. Without it the list is drawn empty.
   */
  actions?: FlyoutAction[];
  width?: string | number;
  /** The height of a panel with its title and footer. */
  height?: string | number;
  /**
   * Disables the close button in the header, not the controls in the body. A warning has no such
   * button.
   */
  disabled?: boolean;
  classNameAreaTitle?: string;
  /**
   * Replaces the class `default` of the footer, whereas the class for the title is added to the
   * one that is there.
   */
  classNameAreaFooter?: string;
}

interface Props extends FlyoutContentProps {
  type: FlyoutKind;
  /**
   * Reached from the close button, and so from `area` and `global` alone.
   */
  onClose: () => void;
}

/** What a flyout's panel shows beside its arrow. */
export function FlyoutContent(props: Props) {
  // The default matters beyond the size: with `auto` an unframed panel keeps its text on one line,
  // with a given width the text may wrap.
  const { type, dataUniqueId: id, width = 'auto' } = props;
  // `global` shares the frame of `area`, but does not get the class `gc-flyout-area` on the
  // element around it.
  const isFramed = type === 'area' || type === 'global' || type === 'warning';
  return (
    <div
      {...flyoutPart(id, 'content')}
      className={classes(
        'gc-flyout-content',
        type === 'area' && 'gc-flyout-area',
        type === 'warning' && 'gc-flyout-warning',
      )}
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
    <ul {...flyoutPart(id, 'action-list')}>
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
  // Two sets of class names serve three kinds: `global` takes those of `area`.
  const kind = type === 'warning' ? 'warning' : 'area';
  const part = (name: string) => flyoutPart(id, `${kind}-${name}`);
  // The given height includes the frame: 400 leaves 259 for the body. The default of 0 gives -141,
  // and a text such as "400px" gives NaN. Both fail the test for `>= 0` below, so the body then
  // takes its natural height.
  const bodyHeight = Number(height) - FRAME_HEIGHT;
  return (
    <div {...part('wrapper')}>
      <div
        className={`gc-flyout-${kind}-header ${title ? `${kind}-title` : 'no-title'}`}
        data-unique={`gc-flyout-${kind}-header-${title ? `${kind}-title` : ''}-${id}`}
      >
        {kind === 'warning' ? (
          <div {...part('icon-container')}>
            <SpriteIcon name={titleIcon} className={`kol-icon-${titleIcon} gc-flyout-kol-icon-vertical`} />
          </div>
        ) : (
          <button
            type="button"
            aria-label="Close"
            disabled={disabled}
            className={classes('gc-btn-close-wrapper', disabled && 'disabled', !title && 'no-title')}
            data-unique={`gc-btn-close-wrapper-${disabled ? 'disabled' : 'enabled'}-${title ? 'title' : 'no-title'}-${id}`}
            onClick={onClose}
          />
        )}
        {title && (
          <div {...part('title')} className={classes(`gc-flyout-${kind}-title`, classNameAreaTitle)}>
            {title}
          </div>
        )}
      </div>
      <div {...part('container')} style={{ height: bodyHeight >= 0 ? bodyHeight : undefined }}>
        {content || children}
      </div>
      <div {...part('footer')} className={`gc-flyout-${kind}-footer ${classNameAreaFooter || 'default'}`} />
    </div>
  );
}
