import { onTestFinished } from 'vitest';
import { render } from 'vitest-browser-react';
import { MobileApp } from '#app/MobileApp.tsx';
import { mobileStore } from '#app/store.ts';

/** Opens the whole app at an address. After the test, store, address and session are empty again. */
export async function openApp(route: string): Promise<void> {
  window.location.hash = route;
  const { unmount } = await render(<MobileApp />);
  onTestFinished(async () => {
    await unmount();
    window.location.hash = '';
    mobileStore.clearStore();
    sessionStorage.clear();
  });
}
