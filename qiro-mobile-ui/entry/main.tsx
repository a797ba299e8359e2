import { started } from './start.ts';

// The requests of the holdings are on their way while the rest of the app's code runs.

import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { showApp } from '#core/app/lifecycle.tsx';

const show = () => {
  const element = document.getElementById('app');
  if (element) showApp(element);
};

if (started) showWithData(started, show);
else show();
