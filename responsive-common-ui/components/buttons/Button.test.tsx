/*
 * Runs the shared control checks on Button, with the default Enter key and the disabled case.
 */
import { describe } from 'vitest';
import { conforms } from '../conformance.tsx';
import { Button } from './Button.tsx';

describe('Button', () => {
  conforms({
    create: (rest, onAction) => <Button label="Continue" onClick={onAction} {...rest} />,
    role: 'button',
    name: 'Continue',
  });
});
