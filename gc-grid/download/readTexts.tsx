import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

/** The texts that elements show, drawn together outside the page. What fails to draw is thrown. */
export function readTexts(elements: readonly ReactNode[]): string[] {
  if (elements.length === 0) return [];
  const box = document.createElement('div');
  const failures: unknown[] = [];
  const root = createRoot(box, { onUncaughtError: (error) => failures.push(error) });
  flushSync(() => root.render(elements.map((element, index) => <div key={index}>{element}</div>)));
  const texts = Array.from(box.children, ({ textContent }) => textContent ?? '');
  root.unmount();
  if (failures.length > 0) throw failures[0];
  return texts;
}
