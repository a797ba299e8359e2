import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { sayWhile } from '@zek/responsive-common-ui/status';
import { started } from './start.ts';

// The first requests are on their way while the rest of the wizard is loaded.
const wizard = import('#app/lifecycle.tsx');
const drawn = new Promise((resolve) => showWithData(started, async () => resolve((await wizard).mount())));
// In the words of index.html.
sayWhile(drawn, '');
