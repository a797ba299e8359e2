/*
 * Wraps a set of language tiles in a modal dialog and hands them the data, the selection and the
 * handlers. A choice by click or key ends in the same callback; it doesn't close the dialog, as
 * isOpen belongs to the owner.
 */
import { type CSSProperties, cloneElement, type KeyboardEvent, type ReactElement } from 'react';
import { DefaultRenderer, type LanguageRendererProps } from './DefaultRenderer.tsx';
import styles from './LanguageSelector.module.css';
import { Modal } from './Modal.tsx';

/**
 * The key handler is left out because the selector supplies its own.
 */
export interface LanguageSelectorProps extends Omit<LanguageRendererProps, 'onKeyDown'> {
  title: string;
  isOpen?: boolean;
  onClose?: () => void;
  /** Draws the languages in another way. */
  renderer?: ReactElement<LanguageRendererProps>;
  style?: CSSProperties;
}

/** Asks for a language in a dialog. */
export function LanguageSelector({
  title,
  data,
  isOpen = false,
  selected = '',
  onChange,
  onClose,
  renderer,
  isLoading = false,
  style,
  dataTestId,
}: LanguageSelectorProps) {
  const onKeyDown = (event: KeyboardEvent, id: string) => {
    if (event.code === 'Enter' || event.code === 'Space') {
      // The same keys also click the button, which would choose a second time.
      event.preventDefault();
      onChange(id);
    }
  };
  // Cloning lets these values replace props of the same name on a custom renderer.
  const choices = { data, selected, isLoading, onChange, onKeyDown };
  // A custom renderer is used only when there are languages; with an empty list the default one
  // draws, which also covers loading before any data has come.
  return (
    <Modal
      title={title}
      isOpen={isOpen}
      onClose={onClose}
      isLoading={isLoading}
      style={{ top: 25, borderRadius: 4 }}
    >
      <div className={styles.panel} style={style} data-testid={dataTestId}>
        {data.length > 0 && renderer ? (
          cloneElement(renderer, choices)
        ) : (
          <DefaultRenderer {...choices} dataTestId={dataTestId} />
        )}
      </div>
    </Modal>
  );
}
