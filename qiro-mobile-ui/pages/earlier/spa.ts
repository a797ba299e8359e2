import './start.ts';

export { bootstrap, mount, unmount } from '../current/spa.ts';
