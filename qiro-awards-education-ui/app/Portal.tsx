import './portal.css';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { StatusRegion } from '@zek/responsive-common-ui/status';
import { Typeface } from '@zek/responsive-common-ui/typeface';
import { Provider } from 'react-redux';
import type { PortalStore } from '#core/state.ts';
import { PortalRoutes } from './PortalRoutes.tsx';

/** The portal in which participants learn about their awards. */
export const Portal = ({ store }: { store: PortalStore }) => (
  <Provider store={store}>
    <Typeface />
    <StatusRegion loading="Loading" />
    <HashRouter>
      <PortalRoutes />
    </HashRouter>
  </Provider>
);
