export { code, date, entries, number, overflowing } from './draws.tsx';
export { FieldGrid, type FieldGridProps } from './FieldGrid.tsx';
export { FieldLines, type FieldLinesProps } from './FieldLines.tsx';
export { FieldsSkeleton } from './FieldsSkeleton.tsx';
export { asText, type Draw, type Field, type FieldContext, showFields } from './field.ts';
export { type SkeletonBar, SkeletonBars } from './SkeletonBars.tsx';
