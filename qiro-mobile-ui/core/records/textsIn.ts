/** Gives the keys of texts that begin alike, so that a table of fields names only what sets them apart. */
export const textsIn =
  <Prefix extends string>(prefix: Prefix) =>
  <Name extends string>(name: Name) =>
    `${prefix}.${name}` as const;
