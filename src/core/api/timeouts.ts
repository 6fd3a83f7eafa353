import axios, { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';

/** A big file takes long on a slow line: its time runs anew with all bytes that move. */
async function sendFiles(send: AxiosAdapter, request: InternalAxiosRequestConfig) {
  const { timeout, signal, onUploadProgress } = request;
  const attempt = new AbortController();
  const abort = () => attempt.abort();
  let isStuck = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const startTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isStuck = true;
      abort();
    }, timeout);
  };
  const watched: Partial<InternalAxiosRequestConfig> = {
    timeout: 0,
    signal: attempt.signal,
    onUploadProgress(event) {
      startTimer();
      onUploadProgress?.(event);
    },
  };

  signal?.addEventListener?.('abort', abort);
  startTimer();
  try {
    return await send(Object.assign(request, watched));
  } catch (failure) {
    throw isStuck ? new AxiosError('No byte has moved', AxiosError.ETIMEDOUT, request) : failure;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener?.('abort', abort);
    // The answer carries the request, which may be sent once more.
    Object.assign(request, { timeout, signal, onUploadProgress });
  }
}

/** Marks time-outs: axios names them differently from target to target, and shares one name with lost connections. */
export const withTimeouts =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const hasFiles = request.data instanceof FormData && Boolean(request.timeout);
    try {
      return await (hasFiles ? sendFiles(send, request) : send(request));
    } catch (failure) {
      if (axios.isAxiosError(failure) && failure.code === AxiosError.ETIMEDOUT) {
        failure.code = AxiosError.ECONNABORTED;
        failure.isTimedOut = true;
      }
      throw failure;
    }
  };
