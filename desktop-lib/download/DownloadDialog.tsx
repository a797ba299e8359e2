/*
 * Shows a list of formats in a box over the page and passes the chosen one to `onDownload`. It
 * does not close itself: the owner unmounts it, on `onClose` or when the download has succeeded.
 * While it is mounted, the page's root element is hidden from assistive technology.
 */
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Button } from '../controls/Button.tsx';
import { ModalBox } from '../dialogs/ModalBox.tsx';
import type { DownloadFormat } from './collectGrids.ts';

interface DownloadDialogProps {
  /** The page's root element, hidden from assistive technology while the dialog shows. */
  appId: string;
  onDownload: (format: DownloadFormat) => void;
  onClose: () => void;
}

/**
 * Also fills the list, in this order. `satisfies` makes a format without a label a type error.
 */
const FORMATS = {
  xls: 'Excel (XLS)',
  csv: 'Comma Separated Variable (CSV)',
} satisfies Record<DownloadFormat, string>;

/**
 * Looks at own keys alone, so neither the empty start value nor an inherited name such as
 * "toString" passes.
 */
const isFormat = (value: string): value is DownloadFormat => Object.hasOwn(FORMATS, value);

/** Asks for the format of a download. */
export function DownloadDialog({ appId, onDownload, onClose }: DownloadDialogProps) {
  const list = useRef<HTMLSelectElement>(null);
  // Empty selects the hidden placeholder and keeps the download button disabled.
  const [format, setFormat] = useState('');

  useEffect(() => {
    const app = document.getElementById(appId);
    app?.setAttribute('aria-hidden', 'true');
    // Runs on unmount too; without it the page would stay hidden after the dialog has gone.
    return () => app?.removeAttribute('aria-hidden');
  }, [appId]);

  // Drawn into the body, because inside the root element the dialog would be hidden along with the
  // page.
  return createPortal(
    <ModalBox
      aria-label="Download Holdings Info"
      className="download-dialog"
      focusRef={list}
      onLeave={onClose}
    >
      <h2>Download</h2>
      <label htmlFor="format">Format</label>
      <select
        ref={list}
        id="format"
        name="format"
        value={format}
        onChange={(event) => setFormat(event.target.value)}
      >
        <option value="" disabled hidden>
          Select a File Format
        </option>
        {Object.entries(FORMATS).map(([value, name]) => (
          <option key={value} value={value}>
            {name}
          </option>
        ))}
      </select>
      <div className="download-dialog-buttons">
        <Button label="Cancel" onClick={onClose} />
        <Button
          label="Download"
          type="primary"
          disabled={!format}
          onClick={() => isFormat(format) && onDownload(format)}
        />
      </div>
    </ModalBox>,
    document.body,
  );
}
