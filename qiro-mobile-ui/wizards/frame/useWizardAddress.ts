import { useLocation } from 'react-router';

/** Where a wizard stands, up to its step. The ids in it stay as they are written in the address. */
export function useWizardAddress(): string {
  const { pathname } = useLocation();
  return pathname.slice(0, pathname.lastIndexOf('/'));
}
