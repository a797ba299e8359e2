/*
 * Runs the shared control checks on IconButton, then looks at which element a click on its picture
 * reports as its target.
 */
import { describe, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { Icon } from '../icon/Icon.ts';
import { IconButton } from './IconButton.tsx';

describe('IconButton', () => {
  conforms({
    create: (rest, onAction) => (
      <IconButton onClick={onAction} {...rest}>
        View Details
      </IconButton>
    ),
    role: 'button',
    name: 'View Details',
  });

  test('a tap on its picture is a tap on the button itself', async () => {
    const onClick = vi.fn();
    const screen = await render(
      <IconButton iconSrc={Icon.IconInfo} onClick={({ target }) => onClick(target)} />,
    );
    const button = screen.getByRole('button');
    // Forced, the click lands where the picture is without waiting for the picture itself to
    // receive it; the target must be the button.
    await screen.getByAltText('button icon').click({ force: true });
    expect(onClick).toHaveBeenCalledWith(button.element());
  });
});
