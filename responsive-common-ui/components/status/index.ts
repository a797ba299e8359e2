export { StatusRegion, type StatusRegionProps } from './StatusRegion.tsx';
export { say } from './say.ts';
export { useFault } from './useFault.ts';
export { useFocusAfter } from './useFocusAfter.ts';
export { sayWhile, useWaiting } from './useWaiting.ts';
