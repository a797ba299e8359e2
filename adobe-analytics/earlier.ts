import { earlier, startLine } from './line.ts';

export * from './index.ts';

startLine(earlier);
