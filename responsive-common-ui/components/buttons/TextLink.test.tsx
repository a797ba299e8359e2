/*
 * Runs the shared control checks on TextLink, which is found by the role of a button.
 */
import { describe } from 'vitest';
import { conforms } from '../conformance.tsx';
import { TextLink } from './TextLink.tsx';

describe('TextLink', () => {
  conforms({
    create: (rest, onAction) => (
      <TextLink onClick={onAction} {...rest}>
        Terms
      </TextLink>
    ),
    role: 'button',
    name: 'Terms',
  });
});
