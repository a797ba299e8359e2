import { mount } from '#core/app/lifecycle.tsx';

await mount();
