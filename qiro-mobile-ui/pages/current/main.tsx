/*
 * Starts the app; at an address that begins with #/holdings it first dispatches the loading of the
 * holdings and leaves the call of show to showWithData.
 */
import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { showApp } from '#core/app/lifecycle.tsx';
import { mobileStore } from '#core/store/mobileStore.ts';
import { loadHoldings } from '../../holdings-activity/holdings/holdingsData.ts';

const show = () => {
  const element = document.getElementById('app');
  if (element) showApp(element);
};

if (location.hash.startsWith('#/holdings')) {
  showWithData(mobileStore.getStore().dispatch(loadHoldings()), show);
} else {
  show();
}
