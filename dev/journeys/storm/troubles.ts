import { isRecord } from '@zek/responsive-common-ui/host';
import type { Route } from 'playwright-core';
import type { ServiceReply } from '../../services/index.ts';
import { send } from '../answerRequests.ts';

export interface Trouble {
  /** `ask` has the services do what they are asked. */
  answer: (route: Route, ask: () => ServiceReply) => Promise<void>;
  /** Nobody has done what the request asked for. */
  isRefusal?: boolean;
  /** The page cannot tell from a true answer that something is missing. */
  isOdd?: boolean;
}

/** It begins like many that sign-in and maintenance services send. */
const page = '<?xml version="1.0"?><!-- 17 --><html><title>Sign in</title></html>';

/** What can become of a request. */
export const troubles: Readonly<Record<string, Trouble>> = {
  'late answers': {
    async answer(route, ask) {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      await send(route, ask());
    },
  },
  'no answers': { answer: (route) => route.abort('timedout'), isRefusal: true },
  'status 500': { answer: (route) => route.fulfill({ status: 500, json: {} }), isRefusal: true },
  'status 401': { answer: (route) => route.fulfill({ status: 401, json: {} }), isRefusal: true },
  'web pages': {
    answer: (route) => route.fulfill({ contentType: 'text/html', body: page }),
    isRefusal: true,
  },
  'empty answers': { answer: (route) => route.fulfill({ body: '' }), isOdd: true },
  'wrong types': {
    answer: (route, ask) => route.fulfill({ json: distort(ask().payload) }),
    isOdd: true,
  },
};

/** A copy of a reply with values of other types, and more in its lists than records. */
function distort(value: unknown): unknown {
  if (Array.isArray(value)) return [null, 7, ...value.map(distort)];
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, distort(member)]));
  return typeof value === 'string' ? 7 : 'wrong';
}
