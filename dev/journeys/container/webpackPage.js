import React from 'react';
import { createPortal } from 'react-dom';
import { navigateToUrl, registerApplication, start } from 'single-spa';

// A page of somebody else: it shows one app at a time, and shares the React with them that it uses itself.
if (!React.createElement || !createPortal) throw new Error('The page has no React');

const apps = {
  '/host/mobile': () => import('mobile-ui/spa'),
  '/host/transaction': () => import('transaction-ui/spa'),
};
for (const [path, app] of Object.entries(apps)) {
  registerApplication({ name: path, app, activeWhen: ({ pathname }) => pathname === path });
}
for (const link of document.querySelectorAll('nav a')) link.onclick = navigateToUrl;
start();
