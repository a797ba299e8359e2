import { useLocation, useNavigate } from 'react-router';

/**
 * Where a wizard stands, up to its step, and the way to another of its steps. The ids in the address stay as they are
 * written there.
 */
export function useWizardStep(): { wizard: string; goTo: (step: string) => void } {
  const { pathname } = useLocation();
  const navigate = useNavigate();
  const wizard = pathname.slice(0, pathname.lastIndexOf('/'));
  return { wizard, goTo: (step) => navigate(`${wizard}/${step}`) };
}
