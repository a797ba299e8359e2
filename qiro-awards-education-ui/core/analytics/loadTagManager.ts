import { buildSetting } from '@zek/responsive-common-ui/host';
import { createDataLayer } from './dataLayer.ts';
import { environment } from './surroundings.ts';

/** Milliseconds after which a script that has loaded and offers nothing is given up. */
const PATIENCE = 10_000;

/** Loads the script that reads the data layer. Until it has come, and where none is set, nothing is reported. */
export function loadTagManager(): void {
  window.digitalData = createDataLayer();

  const isInPhoneApp = 'webkit' in window || 'dataMessageHandler' in window;
  const isProduction = isInPhoneApp || environment() === 'Prod';
  const address = buildSetting(isProduction ? 'TAG_MANAGER_URI' : 'TAG_MANAGER_STAGING_URI');
  if (!address) return;

  const script = document.createElement('script');
  script.async = true;
  script.src = `${isInPhoneApp ? 'https:' : ''}//${address}`;
  script.onload = () => tellPageIsBuilt();
  document.head.append(script);
}

function tellPageIsBuilt(delay = 1): void {
  if (window._satellite?.pageBottom) window._satellite.pageBottom();
  else if (delay < PATIENCE) setTimeout(tellPageIsBuilt, delay, delay * 2);
}
