import { useState } from 'react';
import { isDeepEqual } from '../model/isDeepEqual.ts';

/**
 * Tells old data from new: an object that is replaced only when their content changes. Callers may build equal lists
 * at each drawing: if those counted as new, each drawing would undo what the participant sorted and opened.
 */
export function useRevision(...data: readonly unknown[]): object {
  const [last, setLast] = useState({ data, revision: {} });
  if (data.every((part, index) => part === last.data[index])) return last.revision;
  const revision = isDeepEqual(data, last.data) ? last.revision : {};
  setLast({ data, revision });
  return revision;
}
