/*
 * Offers the app as the container `mobile-ui`; `./spa` is imported only once its function is
 * called.
 */
import { createContainer } from '@zek/responsive-common-ui/container';

export const { init, get } = createContainer('mobile-ui', { './spa': () => import('./spa.ts') });
