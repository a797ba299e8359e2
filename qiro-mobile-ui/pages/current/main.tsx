import { showApp } from '#core/app/lifecycle.tsx';

const element = document.getElementById('app');
if (element) showApp(element);
