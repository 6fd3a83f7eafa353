import axios, { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { joinSignals } from '@/platform/withLimit';

/** Uploads of big files take long on a slow connection, so the time-out starts again whenever bytes are sent. */
async function sendFiles(send: AxiosAdapter, request: InternalAxiosRequestConfig) {
  const { timeout, signal, onUploadProgress } = request;
  const attempt = joinSignals([signal as AbortSignal | undefined]);
  let isStuck = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const startTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isStuck = true;
      attempt.abort();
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

  startTimer();
  try {
    return await send(Object.assign(request, watched));
  } catch (failure) {
    throw isStuck ? new AxiosError('No byte has moved', AxiosError.ETIMEDOUT, request) : failure;
  } finally {
    clearTimeout(timer);
    attempt.release();
    // Restore what was replaced: after a renewed credential the same request is sent once more.
    Object.assign(request, { timeout, signal, onUploadProgress });
  }
}

/**
 * Sets `isTimedOut` on failures by time-out, and the code ECONNABORTED, by which `isTimeout` recognises them. The clients
 * make axios use another code (`clarifyTimeoutError`), because it also gives ECONNABORTED to requests that the browser has
 * broken off.
 */
export const withTimeouts =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const { timeout = 0 } = request;
    const hasFiles = request.data instanceof FormData && timeout > 0;
    const startedAt = Date.now();
    /** On Android, React Native reports a time-out like a lost connection. */
    const hasTimedOut = (code?: string) =>
      code === AxiosError.ETIMEDOUT ||
      (code === AxiosError.ERR_NETWORK && !hasFiles && timeout > 0 && Date.now() - startedAt >= timeout);
    try {
      return await (hasFiles ? sendFiles(send, request) : send(request));
    } catch (failure) {
      if (axios.isAxiosError(failure) && hasTimedOut(failure.code)) {
        failure.code = AxiosError.ECONNABORTED;
        failure.isTimedOut = true;
      }
      throw failure;
    }
  };
