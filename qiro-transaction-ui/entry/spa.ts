export { bootstrap, mount, unmount } from '#core/app/lifecycle.tsx';
