import './DisclosuresLink.css';
import { tellPhone } from '#core/requests/phone.ts';

/** Has the phone app show the firm's disclosures. */
export const DisclosuresLink = () => (
  <div className="disclosure__base">
    <button
      type="button"
      className="disclosure__text"
      onClick={() => tellPhone({ action: 'disclosure_click' })}
    >
      Disclosures
    </button>
  </div>
);
