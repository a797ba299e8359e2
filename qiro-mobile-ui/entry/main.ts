import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { sayWhile } from '@zek/responsive-common-ui/status';
import { started } from './start.ts';

// The first requests are on their way while the rest of the app is loaded.
const app = import('#app/lifecycle.tsx');
const drawn = new Promise((resolve) =>
  showWithData(started, async () => {
    const element = document.getElementById('app');
    resolve(element && (await app).showApp(element));
  }),
);
// In the words of index.html.
sayWhile(drawn, '');
