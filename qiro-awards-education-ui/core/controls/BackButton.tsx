import './BackButton.css';
import { classes } from '@zek/responsive-common-ui/classes';
import { useNavigate } from 'react-router';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';

/** Whether there is a page before this one. Where the browser cannot tell, there is none before the portal's first. */
const hasPageBefore = () => window.navigation?.canGoBack ?? window.history.state?.idx !== 0;

/** Leads to the page before, or else to the dashboard, on phones, which have no other navigation. */
export function BackButton({ className }: { className?: string }) {
  const navigate = useNavigate();
  return (
    <button
      type="button"
      className={classes('backButton__base', className)}
      aria-label="Back"
      onClick={() => (hasPageBefore() ? navigate(-1) : navigate(routes.dashboard))}
    >
      <Icon iconType="arrowback" unique="backToTop" />
    </button>
  );
}
