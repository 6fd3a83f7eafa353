import { getEra } from '@/core/store/thunks';
import { showFailure } from './showFailure';

/**
 * Runs `work`. If it fails, shows a toast and throws the failure on. `getName` returns the name of the action as the
 * user knows it.
 */
export async function orTellRefusal<Result>(getName: () => string, work: () => Promise<Result>): Promise<Result> {
  const era = getEra();
  try {
    return await work();
  } catch (failure) {
    // Show nothing if the user has signed out or changed the workspace in the meantime.
    if (getEra() === era) showFailure(getName(), failure);
    throw failure;
  }
}
