import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { started } from './start.ts';

// The first requests are on their way while the rest of the wizard is loaded.
const wizard = import('#app/lifecycle.tsx');
showWithData(started, async () => (await wizard).mount());
