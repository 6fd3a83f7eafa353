/** Thrown when no answer has come in time. */
export class NoAnswerError extends Error {
  override readonly name = 'NoAnswerError';
}

type Signals = readonly (AbortSignal | null | undefined)[];

/**
 * Returns a signal that aborts with the first of the given ones. Call `release` when it is no longer needed, because
 * some of them live as long as the app.
 */
export function joinSignals(signals: Signals) {
  const joined = new AbortController();
  const removals = signals.flatMap((signal) => {
    if (!signal) return [];
    const stop = () => joined.abort(signal.reason);
    signal.addEventListener('abort', stop);
    if (signal.aborted) stop();
    return () => signal.removeEventListener('abort', stop);
  });
  const release = () => {
    for (const remove of removals) remove();
  };
  return { signal: joined.signal, abort: (reason?: unknown) => joined.abort(reason), release };
}

/** Waits for the answer until the signal aborts. A later answer is ignored. */
export const waitUntil = <Result>(signal: AbortSignal, answer: Result | Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const stop = () => reject(signal.reason);
    signal.addEventListener('abort', stop);
    if (signal.aborted) stop();
    Promise.resolve(answer)
      .then(resolve, reject)
      .finally(() => signal.removeEventListener('abort', stop));
  });

/**
 * Waits for an answer that may never come, at most for the given milliseconds. `work` gets a signal that aborts when
 * nobody waits any more. The `earlier` signals end the wait sooner, with their own reason.
 */
export async function withLimit<Result>(
  milliseconds: number,
  work: (signal: AbortSignal) => Result | Promise<Result>,
  ...earlier: Signals
): Promise<Result> {
  const { signal, abort, release } = joinSignals(earlier);
  const timer = setTimeout(() => abort(new NoAnswerError(`No answer in ${milliseconds} ms`)), milliseconds);
  try {
    return await waitUntil(signal, work(signal));
  } finally {
    clearTimeout(timer);
    release();
  }
}
