import { type Row, readRows } from '@zek/responsive-common-ui/resources';

/** A record within a reply. One that is missing or odd is empty, and costs nothing else. */
export const readPart = (value: unknown): Row => readRows([value])[0] ?? {};
