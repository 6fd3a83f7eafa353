import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';
import { joinSignals } from '@/platform/withLimit';

export const isReadOnly = ({ method, isReadOnly: isMarked }: InternalAxiosRequestConfig) =>
  isMarked || method?.toLowerCase() === 'get';

/**
 * Ends requests that only read when their user signs out. Otherwise the next user might have to wait for them, since a
 * browser sends equal requests one after the other. Requests that change something still reach the platform, but their
 * failures become those of the ended session, which no alert shows: the next user would take them for their own.
 */
export const untilSignOut =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const { actor, signal } = request;
    if (!actor) return send(request);
    const joined = isReadOnly(request) ? joinSignals([actor.session, signal as AbortSignal | undefined]) : undefined;
    try {
      return await send(joined ? Object.assign(request, { signal: joined.signal }) : request);
    } catch (failure) {
      throw actor.hasSignedOut ? actor.session.reason : failure;
    } finally {
      joined?.release();
      // Restore the caller's signal: after a renewed credential the same request is sent once more.
      Object.assign(request, { signal });
    }
  };
