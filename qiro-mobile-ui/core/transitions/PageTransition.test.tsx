/*
 * Follows one trip through two pages in a real browser: from a long list to a deeper page and
 * back. While the slide runs, the area holds the live page and the inert copy of the last one, and
 * the test tells them apart by order, class and test id. The child count shows when the copy has
 * come and when it is gone.
 */
import { Link, Navigate, Route, Routes } from 'react-router';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '#testing/renderScreen.tsx';
import { PageTransition } from './PageTransition.tsx';

/**
 * The fixed height makes the list scroll: 2000 px of filler in a 400 px column put the link far
 * below the fold.
 */
const pages = (
  <div style={{ display: 'flex', flexDirection: 'column', height: 400 }}>
    <PageTransition data-testid="area">
      <Routes>
        <Route path="/" element={<Navigate to="/list" />} />
        <Route
          path="/list"
          element={
            <div data-testid="list" style={{ height: '100%', overflow: 'auto' }}>
              <div style={{ height: 2000 }} />
              <Link to="/list/1">Open</Link>
            </div>
          }
        />
        <Route path="/list/1" element={<Link to="/list">Back</Link>} />
      </Routes>
    </PageTransition>
  </div>
);

test('only the new page can be used while the old one slides away as it was last seen', async () => {
  // The redirect from "/" to "/list" leaves an empty page behind, so nothing slides and the area
  // has one child.
  await renderScreen(pages, '/');
  const area = page.getByTestId('area');
  const open = page.getByRole('link', { name: 'Open' });
  await expect.element(open).toBeInTheDocument();
  expect(area.element().childElementCount).toBe(1);

  open.element().scrollIntoView();
  open.element().dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
  // The copy is removed after 300 ms, so the check runs every 5 ms to meet both children.
  await vi.waitFor(() => expect(area.element().childElementCount).toBe(2), { interval: 5 });
  expect(area.element()).toHaveClass('push');
  const [entering, leaving] = area.element().children;
  expect(entering).toHaveClass('stack-enter');
  expect(leaving).toHaveClass('stack-exit');
  expect(leaving).toHaveAttribute('inert');
  expect(leaving?.firstElementChild?.scrollTop).toBeGreaterThan(1000);
  // The copy is still there, but `takePicture` has removed its test ids.
  expect(page.getByTestId('list').elements()).toHaveLength(0);

  await page.getByRole('link', { name: 'Back' }).click();
  await expect.element(area).toHaveClass('pop');
  await expect.poll(() => area.element().childElementCount).toBe(1);
  await expect.element(page.getByTestId('list')).toBeVisible();
});
