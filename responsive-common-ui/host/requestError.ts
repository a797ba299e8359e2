/** Why a request failed: the services refused it, or nobody answered in time. */
export type RequestErrorCause = 'REQUEST_ERROR' | 'REQUEST_TIMEOUT';

/** A request that has no usable reply. Its message is never empty: an empty one would read as "no error". */
export class RequestError extends Error {
  override readonly cause: RequestErrorCause;
  /** What the services answered; nothing where their answer never came. */
  readonly status: number | undefined;

  constructor(message: string, cause: RequestErrorCause, status?: number) {
    super(message);
    this.name = 'RequestError';
    this.cause = cause;
    this.status = status;
  }
}

export const timedOut = () => new RequestError('Request timed out', 'REQUEST_TIMEOUT');

/**
 * Whether the services answered and said no. After any other failure nobody knows what they have done: a gateway that
 * gave up waiting for them cannot tell either.
 */
export const isRefusal = (error: unknown): boolean =>
  error instanceof RequestError &&
  error.status !== undefined &&
  error.status >= 400 &&
  ![408, 499, 502].includes(error.status) &&
  error.status < 504;
