/*
 * Checks the texts that a link list produces, and that a link both calls back and navigates.
 */
import { textsOf } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Link } from './Link.tsx';
import { LinkList } from './LinkList.tsx';

test('a link list parts its links by bars', async () => {
  const link = (text: string) => <Link key={text} src={`#${text}`} text={text} />;
  const screen = await render(<LinkList>{['Terms', 'Privacy', 'Contact'].map(link)}</LinkList>);
  // The bar is part of the item's own text, so it shows up here for all but the last.
  expect(textsOf('li')).toEqual(['Terms | ', 'Privacy | ', 'Contact']);
  await screen.rerender(<LinkList>{link('Terms')}</LinkList>);
  expect(textsOf('li')).toEqual(['Terms']);
});

test('a link tells its address and is followed', async () => {
  const onClick = vi.fn();
  const screen = await render(<Link src="#terms" text="Terms" onClick={onClick} />);
  await screen.getByRole('link', { name: 'Terms' }).click();
  expect(onClick).toHaveBeenCalledExactlyOnceWith('#terms');
  // The callback must not stop the browser from following the link. A fragment address shows this
  // without leaving the test page.
  expect(location.hash).toBe('#terms');
});
