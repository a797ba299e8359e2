import './BackButton.css';
import { useNavigate } from 'react-router';
import { Icon } from '#core/icons/Icon.tsx';

/** Leads to the page before, on phones, which have no other navigation. */
export function BackButton() {
  const navigate = useNavigate();
  return (
    <button type="button" className="backButton__base" aria-label="Back" onClick={() => navigate(-1)}>
      <Icon iconType="arrowback" unique="backToTop" />
    </button>
  );
}
