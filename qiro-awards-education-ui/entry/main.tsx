import { started, store } from './start.ts';

// The first request is on its way while the rest of the portal's code runs.

import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { createRoot } from 'react-dom/client';
import { loadTagManager } from '#core/analytics/loadTagManager.ts';
import { Portal } from '#core/app/Portal.tsx';
import { line } from '#line';

document.title = line.title;
loadTagManager();
showWithData(started, () => {
  const element = document.getElementById('qirova-kc-ui');
  if (element) createRoot(element).render(<Portal store={store} />);
});
