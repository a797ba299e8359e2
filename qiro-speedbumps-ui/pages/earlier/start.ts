/*
 * Sets the earlier release as a side effect of being imported.
 */
import { earlier, startLine } from '../../line.ts';

startLine(earlier);
