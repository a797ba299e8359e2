/*
 * Offers './spa' through a container and imports it lazily.
 */
import { createContainer } from '@zek/responsive-common-ui/container';

export const { init, get } = createContainer('transaction-ui', { './spa': () => import('./spa.ts') });
