import { useRef, useState } from 'react';
import { isRefusal } from '../host/index.ts';

interface Submitted<Body, Reply> {
  /** After an outcome that is unknown, such as a lost reply, the services may have taken it all the same. */
  progress: 'open' | 'underWay' | 'accepted' | 'refused' | 'unknown';
  /** What was handed in last. */
  body?: Body;
  /** What the services answered once they had accepted it. */
  reply?: Reply;
}

export interface Submission<Body, Reply> extends Submitted<Body, Reply> {
  hasFailed: boolean;
  /** Hands in, unless something is under way or was accepted already. */
  submit: (body: Body) => void;
  /** Hands in once more what has failed, letter by letter. */
  retry: () => void;
}

/**
 * What a participant hands in on this screen. Nothing is sent but by a press, and one thing at a time; what was sent
 * is kept nowhere but here.
 */
export function useSubmission<Body, Reply>(send: (body: Body) => Promise<Reply>): Submission<Body, Reply> {
  const [submitted, setSubmitted] = useState<Submitted<Body, Reply>>({ progress: 'open' });
  // Two presses may come before the first one is drawn.
  const isClosed = useRef(false);

  async function submit(body: Body) {
    if (isClosed.current) return;
    isClosed.current = true;
    setSubmitted({ progress: 'underWay', body });
    try {
      setSubmitted({ progress: 'accepted', body, reply: await send(body) });
    } catch (error) {
      isClosed.current = false;
      setSubmitted({ progress: isRefusal(error) ? 'refused' : 'unknown', body });
    }
  }

  const { progress, body } = submitted;
  const hasFailed = progress === 'refused' || progress === 'unknown';
  return {
    ...submitted,
    hasFailed,
    submit,
    retry() {
      if (hasFailed && body !== undefined) submit(body);
    },
  };
}
