import type { ReactElement } from 'react';
import { findGetter } from './registry.ts';

export type DownloadFormat = 'csv' | 'xls';

/** A text, or the rows of a table for a spreadsheet. */
export type GridContent = string | readonly ReactElement[];

/** The content of all grids that are marked for downloads, in the order of the page. */
export async function collectGrids(contextElementId: string, format: DownloadFormat): Promise<GridContent[]> {
  const context = contextElementId ? document.getElementById(contextElementId) : document;
  if (!context) throw new Error(`There is no element "${contextElementId}"`);
  return Promise.all(
    Array.from(context.querySelectorAll('[data-download]'), (grid) => {
      const id = grid.getAttribute('data-download') ?? '';
      return requestContent(id, format, filtersOf(id, context));
    }),
  );
}

function requestContent(id: string, format: DownloadFormat, filters: string): Promise<GridContent> {
  return new Promise((resolve, reject) => {
    if (!id) throw new Error('Missing entity identifier');
    const getContent = findGetter(id);
    if (!getContent) throw new Error(`Missing getter for "${id}" entity`);
    getContent({ format, filters }, (error, content = []) => (error ? reject(error) : resolve(content)));
  });
}

/** The filters that the page shows for a grid. Each has its name on one line and its value on the next. */
function filtersOf(id: string, context: ParentNode): string {
  const filters = Array.from(context.querySelectorAll<HTMLElement>('[data-grid-filter]'))
    .filter((element) => element.getAttribute('data-grid-filter') === id)
    .map(({ innerText }) => {
      const [label = '', value = ''] = innerText.trim().split(/\n+/);
      return ` ${label}: ${value}`;
    });
  return filters.length > 0 ? `Filtered by -${filters.join(',')}` : '';
}
