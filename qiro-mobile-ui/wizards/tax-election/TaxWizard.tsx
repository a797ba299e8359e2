export { NotYetBuilt as default } from '../NotYetBuilt.tsx';
