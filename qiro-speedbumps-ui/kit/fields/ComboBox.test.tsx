/*
 * Drives the combo box with real keys and pointer moves, once through the browser's own select and
 * otherwise through the kit's menu. Most tests start from `renderCountries`, which puts two
 * countries above a second field, so that focus has somewhere to go and the menu something to
 * cover. The selected value is a fixed prop, so choices are checked by what `onChange` receives,
 * not by what the control shows afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../tokens/tokens.css';
import { ComboBox, type ComboBoxProps } from './ComboBox.tsx';
import { ComboOption } from './ComboOption.tsx';
import { TextInput } from './TextInput.tsx';

const AUSTRIA = { value: '40', label: 'Austria' };
const BELGIUM = { value: '56', label: 'Belgium' };

const renderCountries = async (props: Partial<ComboBoxProps> = {}) => {
  const onChange = vi.fn();
  const screen = await render(
    <>
      <ComboBox placeholder="Country" onChange={onChange} dataTestId="country" {...props}>
        <ComboOption {...AUSTRIA} />
        <ComboOption {...BELGIUM} />
      </ComboBox>
      <TextInput placeholder="Next field" value="typed before" />
    </>,
  );
  // A locator looks its element up at each use, so `menu` can be handed out before the menu is
  // open.
  return { screen, onChange, menu: screen.getByTestId('country_select-menu') };
};

// One table below changes the width. At 390 the menu goes to the bottom of the page unless a test
// turns the portal off.
afterEach(() => page.viewport(390, 844));

// The wrapper's text is the risen label followed by the value: 'Country' and 'Belgium' read as
// 'CountryBelgium'. For '999' no option matches, so the label rises over an empty value.
test.for([
  ['nothing chosen', '', 'Country', '', 'Country'],
  ['an option chosen', '56', 'Selected Belgium', 'Country', 'Belgium'],
  ['a choice whose option is not there yet', '999', 'Selected', 'Country', ''],
] as const)('shows %s', async ([, selectedValue, name, label, text]) => {
  const { screen } = await renderCountries({ selectedValue });
  await expect.element(screen.getByRole('combobox', { name, exact: true })).toBeVisible();
  await expect.element(screen.getByTestId('country_select-wrapper')).toHaveTextContent(label + text);
  await expect.element(screen.getByTestId('country_selected-option')).toHaveTextContent(text);
});

test('works by keyboard alone and stops at both ends', async () => {
  const { screen, onChange, menu } = await renderCountries();
  // Gives -1 when no option is marked as active.
  const active = () =>
    screen
      .getByRole('option')
      .elements()
      .findIndex((option) => option.matches('[data-active="true"]'));

  await userEvent.tab();
  await userEvent.keyboard(' ');
  // The first option is active already, and index -1 has no option, so nothing moves.
  await userEvent.keyboard('{ArrowUp}');
  expect(active()).toBe(0);
  // From 0 the three presses ask for 1, 2 and 2 again, of which only 1 exists. The space at the
  // end must neither choose nor close.
  await userEvent.keyboard('{ArrowDown}{ArrowDown}{ArrowDown} ');
  expect(active()).toBe(1);
  await userEvent.keyboard('{Enter}');
  expect(onChange).toHaveBeenCalledExactlyOnceWith(BELGIUM);
  await expect.element(menu).not.toBeInTheDocument();
});

test('chooses by pointer from a menu that lies over the next field', async () => {
  const { screen, onChange, menu } = await renderCountries({ isSelectMenuUsingPortal: false });
  await screen.getByTestId('country').click();
  await screen.getByTestId('country_option-item-40').click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(AUSTRIA);
  await expect.element(menu).not.toBeInTheDocument();
});

test('the keys lead on where they scroll the menu under a pointer at rest', async () => {
  const onChange = vi.fn();
  const numbers = Array.from({ length: 30 }, (_, index) => String(index));
  const screen = await render(
    <ComboBox onChange={onChange} isSelectMenuUsingPortal={false} dataTestId="number">
      {numbers.map((number) => (
        <ComboOption key={number} value={number} label={number} />
      ))}
    </ComboBox>,
  );
  await screen.getByTestId('number').click();
  await screen.getByTestId('number_option-item-3').hover();
  // Hovering made 3 the active index, and 26 repeats lead to 3 + 26 = 29, the last option. If
  // options scrolling under the pointer took over the highlight, the count would end elsewhere.
  await userEvent.keyboard('{ArrowDown>26/}');
  await userEvent.keyboard('{Enter}');
  expect(onChange).toHaveBeenCalledExactlyOnceWith({ value: '29', label: '29' });
});

test('does not open while disabled', async () => {
  const { screen, menu } = await renderCountries({ isDisabled: true });
  await screen.getByTestId('country_select-wrapper').click();
  await userEvent.keyboard('{Enter} ');
  await expect.element(menu).not.toBeInTheDocument();
});

// The widths lie on both sides of the limit: 599 is narrow, 600 no longer is.
test.for([
  ['stays at the bottom of a narrow page', 599, true, true],
  ['closes on a wider page', 600, true, false],
  ['closes on a narrow page that keeps it in place', 599, false, false],
] as const)('the menu without the focus %s', async ([, width, isSelectMenuUsingPortal, staysOpen]) => {
  await page.viewport(width, 844);
  const { screen, menu } = await renderCountries({ isSelectMenuUsingPortal });
  await screen.getByTestId('country').click();
  // A menu at the bottom of the page is drawn into the body, outside the container of the rendered
  // tree.
  expect(screen.container.contains(menu.element())).toBe(!staysOpen);
  await userEvent.tab();
  // `query` gives null for a missing element, where `element` would throw.
  expect(menu.query() !== null).toBe(staysOpen);
});

test("reports what the browser's own select chose", async () => {
  const { screen, onChange } = await renderCountries({ isMobileNativeSelect: true, selectedValue: '56' });
  const select = screen.getByRole('combobox', { name: 'Country' });
  await userEvent.selectOptions(select, '40');
  expect(onChange).toHaveBeenLastCalledWith(AUSTRIA);
  // The empty choice matches no option, so its label is reported as empty too.
  await userEvent.selectOptions(select, '');
  expect(onChange).toHaveBeenLastCalledWith({ value: '', label: '' });
});
