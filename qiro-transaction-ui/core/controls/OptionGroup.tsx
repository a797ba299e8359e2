/*
 * Ties a question to its options for screen readers: the heading bears a generated id, and the
 * radio group is labelled by it.
 */
import { type ReactNode, useId } from 'react';
import { Heading, type HeadingProps } from './Heading.tsx';

/**
 * Without a priority, the heading takes its own default of 5.
 */
export interface OptionGroupProps extends Pick<HeadingProps, 'priority' | 'className'> {
  question: string;
  children: ReactNode;
}

/** A question, and the options that answer it. */
export function OptionGroup({ question, priority, className, children }: OptionGroupProps) {
  // Generated for each group, so that several groups on one page do not share a heading id.
  const questionId = useId();
  return (
    <div role="radiogroup" aria-labelledby={questionId} className={className}>
      <Heading priority={priority} id={questionId}>
        {question}
      </Heading>
      {children}
    </div>
  );
}
