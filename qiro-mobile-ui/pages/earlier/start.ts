/*
 * Starts both lines as a side effect of being imported.
 */
import { kit130, startKitLine } from '@zek/responsive-common-ui/line';
import { earlier, startLine } from '#line';

startLine(earlier);
startKitLine(kit130);
