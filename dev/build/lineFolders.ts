/** The release lines, each with the folder of `dist/` that the phone app opens its pages from. */
export const lineFolders = { current: 'qiro-latest', earlier: 'yvre-stable' } as const;

export type Line = keyof typeof lineFolders;
