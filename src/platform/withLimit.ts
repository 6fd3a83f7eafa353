/** Whoever was asked has not answered in time. */
export class NoAnswerError extends Error {
  override readonly name = 'NoAnswerError';
}

/** Waits for the answer as long as the signal lets it. What comes later reaches nobody here. */
export const waitUntil = <Result>(isOver: AbortSignal, answer: Result | Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const stop = () => reject(isOver.reason);
    isOver.addEventListener('abort', stop);
    if (isOver.aborted) stop();
    Promise.resolve(answer)
      .then(resolve, reject)
      .finally(() => isOver.removeEventListener('abort', stop));
  });

/**
 * Waits for an answer that may never come, so many milliseconds at most. The work is told by the signal when nobody waits
 * any more; `isOver` ends the wait earlier, with its own reason.
 */
export async function withLimit<Result>(
  milliseconds: number,
  work: (isOver: AbortSignal) => Result | Promise<Result>,
  isOver?: AbortSignal | null,
): Promise<Result> {
  const wait = new AbortController();
  const stop = () => wait.abort(isOver?.reason);
  const timer = setTimeout(() => wait.abort(new NoAnswerError(`No answer in ${milliseconds} ms`)), milliseconds);
  isOver?.addEventListener('abort', stop);
  if (isOver?.aborted) stop();
  try {
    return await waitUntil(wait.signal, work(wait.signal));
  } finally {
    clearTimeout(timer);
    isOver?.removeEventListener('abort', stop);
  }
}
