import { useWaiting } from '@zek/responsive-common-ui/status';
import { useLayoutEffect } from 'react';
import './Spinner.css';

/** Covers its page while that is loaded. `index.html` draws the same before any script runs. */
export function Spinner() {
  useWaiting(true);
  // The page of a host may show a spinner of its own until this one does.
  useLayoutEffect(() => document.querySelector('.js-spinnerInHTML')?.remove(), []);
  return (
    <div className="spinner__base">
      <i className="spinner__ring" />
    </div>
  );
}
