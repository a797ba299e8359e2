/*
 * Types, tabs and clicks through the text field as a user would, to check its label, length limit,
 * password button and clear button. `Passport` plays the owner that keeps the text, because the
 * field itself stores none.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { TextInput, type TextInputProps } from './TextInput.tsx';

/**
 * Props are spread last, so a test that passes `value` pins the text, whatever `setValue` stores.
 */
function Passport(props: TextInputProps) {
  const [value, setValue] = useState('');
  return <TextInput placeholder="Passport" value={value} onChange={setValue} dataTestId="field" {...props} />;
}

test('the label rises with the focus and stays up while there is text', async () => {
  const screen = await render(<Passport />);
  await expect.element(screen.getByTestId('field_label')).toHaveTextContent('Passport');

  await userEvent.tab();
  await expect.element(screen.getByTestId('field_label-focused')).toBeVisible();
  // Leaving the field empty lets the label down, and its test id loses the '-focused' ending.
  await userEvent.tab();
  await expect.element(screen.getByTestId('field_label')).toBeVisible();

  // With text in it, the field keeps its label up after the focus has gone.
  await screen.getByRole('textbox', { name: 'Passport' }).fill('X1');
  await userEvent.tab();
  await expect.element(screen.getByTestId('field_label-focused')).toBeVisible();
});

test('takes 30 characters unless told otherwise and reports the text on Enter', async () => {
  const onEnterPress = vi.fn();
  const screen = await render(<Passport onEnterPress={onEnterPress} />);
  await screen.getByRole('textbox').click();
  // The browser drops the 31st character because of the input's `maxLength`, so Enter reports 30.
  await userEvent.keyboard(`${'7'.repeat(31)}{Enter}`);
  expect(onEnterPress).toHaveBeenCalledExactlyOnceWith('7'.repeat(30));
});

test('shows a password only after its button is pressed', async () => {
  // `onClear` is passed on purpose: even with it, a password gets no clear button.
  const screen = await render(<Passport type="password" value="secret" onClear={() => {}} />);
  const input = screen.getByTestId('field_input');
  await expect.element(input).toHaveAttribute('type', 'password');
  await expect.element(screen.getByTestId('field_input-clear')).not.toBeInTheDocument();

  await screen.getByTestId('field_password-visibility-toggle--hidden').click();
  await expect.element(input).toHaveAttribute('type', 'text');
  await expect.element(screen.getByTestId('field_password-visibility-toggle--visible')).toBeVisible();
});

test('leaves clearing to its owner', async () => {
  const onClear = vi.fn();
  const screen = await render(<Passport value="X1" onClear={onClear} />);
  await screen.getByRole('button', { name: 'clear text field' }).click();
  expect(onClear).toHaveBeenCalledOnce();
  // The value is pinned and the callback does nothing, so the text would change only if the field
  // cleared itself.
  await expect.element(screen.getByRole('textbox')).toHaveValue('X1');
});
