/*
 * Checks a single section by itself, then three sections under an `Accordion` that holds which are
 * open. The state is read from `aria-expanded` on the headers, and the content by its visibility,
 * because a closed body stays in the document.
 */
import { describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { Accordion, type AccordionProps } from './Accordion.tsx';
import { AccordionSection } from './AccordionSection.tsx';

const header = (name: string) => page.getByRole('button', { name });

/** The names of the sections that are open. */
const openSections = () =>
  ['Dates', 'Status', 'Amounts'].filter(
    (name) => header(name).element().getAttribute('aria-expanded') === 'true',
  );

/**
 * The null among the children stands for a section left out by a condition; it must neither break
 * the list nor draw anything.
 */
const showFilters = (props: AccordionProps = {}) =>
  render(
    <Accordion {...props}>
      <AccordionSection label="Dates" isChanged={false}>
        From and to
      </AccordionSection>
      {null}
      <AccordionSection label="Status" isChanged>
        Open or done
      </AccordionSection>
      <AccordionSection label="Amounts" isChanged={false}>
        With zero
      </AccordionSection>
    </Accordion>,
  );

describe('AccordionSection', () => {
  // `rest` comes last, so that props from the shared checks win over those written here.
  conforms({
    create: (rest, onAction) => (
      <AccordionSection label="Dates" isChanged={false} onHeaderClick={onAction} {...rest}>
        From and to
      </AccordionSection>
    ),
    role: 'button',
    name: 'Dates',
    canBeDisabled: false,
  });

  // Both flags are set at once, so this settles which of them takes precedence.
  test('shows an error rather than a success', async () => {
    const screen = await render(
      <AccordionSection title="Section 1" isChanged={false} isError isSuccess>
        Fields
      </AccordionSection>,
    );
    await expect.element(screen.getByAltText('error')).toBeVisible();
    await expect.element(screen.getByAltText('success')).not.toBeInTheDocument();
  });

  test('is open at once where no tap has opened it', async () => {
    const section = { isChanged: false, children: 'Fields' };
    const screen = await render(<AccordionSection {...section} isOpened={false} />);
    await expect.element(screen.getByText('Fields')).not.toBeVisible();
    // Without `isOpened` the default of true applies, so the section opens through its props
    // alone. No tap has marked it, and the body must then have no running animation.
    await screen.rerender(<AccordionSection {...section} />);
    expect(screen.getByTestId('accordion-body').element().getAnimations({ subtree: true })).toEqual([]);
  });
});

describe('Accordion', () => {
  // With one section at a time, tapping Dates and then Amounts leaves only Amounts, and a second
  // tap on Dates closes it.
  test.each([
    { allowMultipleOpen: false, taps: ['Dates', 'Amounts'], open: ['Amounts'] },
    { allowMultipleOpen: false, taps: ['Dates', 'Dates'], open: [] },
    { allowMultipleOpen: true, taps: ['Amounts', 'Dates'], open: ['Dates', 'Amounts'] },
    { allowMultipleOpen: false, defaultOpenedFirstSection: true, taps: [], open: ['Dates'] },
  ])(
    'taps on $taps leave $open open, allowMultipleOpen $allowMultipleOpen',
    async ({ taps, open, ...props }) => {
      await showFilters(props);
      // One tap after the other, since each toggle works from the list of the latest render.
      for (const name of taps) await header(name).click();
      // The names come in page order, not in the order of the taps: Amounts then Dates reads as
      // Dates, Amounts.
      expect(openSections()).toEqual(open);
    },
  );

  test('shows the content of open sections only', async () => {
    await showFilters();
    const content = page.getByText('Open or done');
    await expect.element(content).not.toBeVisible();
    await header('Status').click();
    await expect.element(content).toBeVisible();
  });
});
