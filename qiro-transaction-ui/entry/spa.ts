export { bootstrap, mount, unmount } from '#app/lifecycle.tsx';
