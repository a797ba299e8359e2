export { formatNumber } from './formatNumber.ts';
