import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { started } from './start.ts';

// The first requests are on their way while the rest of the app is loaded.
const app = import('#app/lifecycle.tsx');
showWithData(started, async () => {
  const element = document.getElementById('app');
  if (element) (await app).showApp(element);
});
