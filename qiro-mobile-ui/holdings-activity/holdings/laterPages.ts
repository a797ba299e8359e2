export { default as AwardPages } from './AwardPages.tsx';
export { default as FilterPage } from './FilterPage.tsx';
export { default as SharePages } from './SharePages.tsx';
export { default as OtherHoldingsTab } from './summary/OtherHoldingsTab.tsx';
export { default as SharesSummaryTab } from './summary/SharesSummaryTab.tsx';
