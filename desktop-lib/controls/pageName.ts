/** How the activity log calls this page: the last part of its address, without what follows the first point. */
export const pageName = (): string => /([^/.]*)[^/]*$/.exec(location.pathname)?.[1] ?? '';
