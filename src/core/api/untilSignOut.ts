import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';
import { joinSignals } from '@/platform/withLimit';

export const isRead = ({ method, isRead: isMarked }: InternalAxiosRequestConfig) =>
  isMarked || method?.toLowerCase() === 'get';

/**
 * Reads end with their person's session: nobody waits for the answers, and a browser would let the next person wait who asks
 * for the same address. Changes still reach the platform.
 */
export const untilSignOut =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const { actor, signal } = request;
    if (!actor || !isRead(request)) return send(request);
    const joined = joinSignals([actor.session, signal as AbortSignal | undefined]);
    try {
      return await send(Object.assign(request, { signal: joined.signal }));
    } catch (failure) {
      throw actor.hasLeft ? actor.session.reason : failure;
    } finally {
      joined.release();
      // The answer carries the request, which may be sent once more.
      Object.assign(request, { signal });
    }
  };
