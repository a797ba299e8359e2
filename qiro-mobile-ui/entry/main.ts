import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { preloadScreen } from '#app/screens.ts';
import { started } from './start.ts';

// The first requests are on their way while the rest of the app is loaded, and the screen beside it.
const app = import('#app/lifecycle.tsx');
preloadScreen();
showWithData(started, async () => {
  const element = document.getElementById('app');
  if (element) (await app).showApp(element);
});
