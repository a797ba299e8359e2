import './BackButton.css';
import { classes } from '@zek/responsive-common-ui/classes';
import { useNavigate } from 'react-router';
import { Icon } from '#core/icons/Icon.tsx';

/** Leads to the page before, on phones, which have no other navigation. */
export function BackButton({ className }: { className?: string }) {
  const navigate = useNavigate();
  return (
    <button
      type="button"
      className={classes('backButton__base', className)}
      aria-label="Back"
      onClick={() => navigate(-1)}
    >
      <Icon iconType="arrowback" unique="backToTop" />
    </button>
  );
}
