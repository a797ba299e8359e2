import { createInstance } from '@module-federation/runtime';
import type * as App from '@zek/qiro-mobile-ui/spa';
import React from 'react';
import ReactDOM from 'react-dom';

/** A page that loads an app as a module, shares its own React with it, and starts and ends it. */
const share = (library: unknown) => ({
  version: React.version,
  lib: () => library,
  shareConfig: { singleton: true, requiredVersion: `^${React.version}` },
});

const { searchParams } = new URL(window.location.href);
const container = searchParams.get('container') ?? '';
const host = createInstance({
  name: 'loading-page',
  remotes: [{ name: container, type: 'module', entry: searchParams.get('entry') ?? '' }],
  shared: { react: share(React), 'react-dom': share(ReactDOM) },
});

const app = await host.loadRemote<typeof App>(`${container}/spa`);
await app?.bootstrap();
for (const operation of ['mount', 'unmount'] as const) {
  const button = document.body.appendChild(document.createElement('button'));
  button.textContent = operation;
  button.onclick = () => app?.[operation]();
}
