import type { ComponentType } from 'react';

/** The code of the screens that load when they show, by the first part of their addresses. */
export const screens: ReadonlyMap<string, () => Promise<ComponentType>> = new Map([
  ['activity', async () => (await import('../holdings-activity/activity/ActivityRoot.tsx')).default],
  ['wizard', async () => (await import('../wizards/WizardRoutes.tsx')).WizardRoutes],
  ['form', async () => (await import('../wizards/WizardRoutes.tsx')).FormRoutes],
]);

/** Starts to load the code of the screen that the page's address names. What fails is asked for again when it shows. */
export function preloadScreen(): void {
  const [, name] = window.location.hash.split('/');
  screens
    .get(name || 'activity')?.()
    .catch(() => {});
}
