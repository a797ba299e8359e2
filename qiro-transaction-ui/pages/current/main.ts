/*
 * Requests the first screen's data at once and passes that and `mount` to showWithData.
 */
import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { mount } from '#core/app/lifecycle.tsx';
import { loadFirstScreen } from '#core/app/loadFirstScreen.ts';
import { transactionStore } from '#core/app/store.ts';

showWithData(transactionStore.getStore().dispatch(loadFirstScreen()), mount);
