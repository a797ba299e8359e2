/**
 * What the modules of a container get when they import React or the kit. It is filled before the first of them is
 * loaded, so that each can rely on it from its first line on.
 */
export const taken: { react?: unknown; kit?: unknown } = {};
