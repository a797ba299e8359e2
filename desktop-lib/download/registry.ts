import type { DownloadGetter } from '@zek/gc-grid';

/** The grids of the page by their ids, each with the function that gives its content. */
const getters = new Map<string, DownloadGetter>();

/** Lets a grid be downloaded. A page gives it to its grids as `onDownload`. */
export function downloadCallback(id: string, getter: DownloadGetter): void {
  getters.set(id, getter);
}

export const findGetter = (id: string): DownloadGetter | undefined => getters.get(id);
