import type { ComponentProps } from 'react';
import { Icon } from '#core/icons/Icon.tsx';
import './ModalDialog.css';

interface CloseButtonProps extends ComponentProps<'button'> {
  /** Tells its icon apart in test marks. */
  unique?: string;
}

/** The cross in the corner of a window or message. */
export const CloseButton = ({ unique, ...rest }: CloseButtonProps) => (
  <button type="button" className="message__close" aria-label="close button" {...rest}>
    <Icon iconType="mediumclose" unique={unique} />
  </button>
);
