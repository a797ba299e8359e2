import { useLocation } from 'react-router';
import { readWizardLink } from '#core/wizards/wizardLinks.ts';

/** Where a wizard stands, up to its step. The ids in it stay as they are written in the address. */
export function useWizardAddress(): string {
  const { pathname } = useLocation();
  return pathname.slice(0, pathname.lastIndexOf('/'));
}

/** What the address says of the record that the wizard is for. */
export const useWizardIds = (): string[] => readWizardLink(useLocation().pathname).slice(1, -1);
