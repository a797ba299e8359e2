/*
 * Runs the button in a browser: the shared conformance suite gets a factory for it, a table pairs
 * props with the colours they must give, and the last test looks at the name of a button that has
 * an icon alone.
 */
import { conforms } from '@zek/responsive-common-ui/conformance';
import { describe, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import '../tokens/tokens.css';
import { Button, type ButtonProps } from './Button.tsx';

describe('Button', () => {
  conforms({
    // The suite's props are spread last, so they win over the text and handler given here.
    create: (rest, onAction) => <Button text="Next" onClick={onAction} {...rest} />,
    role: 'button',
    name: 'Next',
  });

  test.for<[look: string, props: ButtonProps, background: string, color: string]>([
    ['primary', {}, 'rgb(68, 68, 68)', 'rgb(255, 255, 255)'],
    ['secondary', { buttonType: 'secondary' }, 'rgb(215, 215, 215)', 'rgb(28, 28, 28)'],
    ['disabled', { buttonType: 'tertiary', disabled: true }, 'rgb(238, 238, 238)', 'rgb(190, 190, 190)'],
    [
      'disabled and transparent',
      { buttonType: 'secondary', disabled: true, isTransparent: true },
      'rgba(0, 0, 0, 0)',
      'rgb(190, 190, 190)',
    ],
  ])('looks %s', async ([, props, backgroundColor, color]) => {
    // The pointer may rest here from the last test.
    const screen = await render(<Button text="Next" style={{ pointerEvents: 'none' }} {...props} />);
    // This retries until the colours match or time runs out, so they need not be final at the
    // first look.
    await expect.element(screen.getByRole('button')).toHaveStyle({ backgroundColor, color });
  });

  test('has a name without a text', async () => {
    const screen = await render(<Button withIcon="data:," />);
    await expect.element(screen.getByRole('button', { name: 'button' })).toBeVisible();
  });
});
