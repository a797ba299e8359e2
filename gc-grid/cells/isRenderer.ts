import { isValidElement } from 'react';
import type { CellRenderer } from '../model/record.ts';

/** Whether a caller without types gave an element to draw with. */
export const isRenderer = (renderer: unknown): renderer is CellRenderer => isValidElement(renderer);
