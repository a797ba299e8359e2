import './Spinner.css';

/** Covers its page while that is loaded. The start page draws the same before any script runs. */
export const Spinner = () => (
  <div className="spinner__base">
    <i className="spinner__ring" />
  </div>
);
