import { started } from './start.ts';

// The first requests are on their way while the rest of the wizard's code runs.

import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { mount } from '#core/app/lifecycle.tsx';

showWithData(started, mount);
