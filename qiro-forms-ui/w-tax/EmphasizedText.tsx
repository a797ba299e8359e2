import { Fragment } from 'react';

/** A text whose parts between "<0>" and "</0>" are bold. */
export function EmphasizedText({ text }: { text: string }) {
  return text
    .split(/<0>|<\/0>/)
    .map((part, index) =>
      index % 2 === 1 ? <strong key={index}>{part}</strong> : <Fragment key={index}>{part}</Fragment>,
    );
}
