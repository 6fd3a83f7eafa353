import { getEra } from '@/core/store/thunks';
import { showFailure } from './showFailure';

/** Does the work, and tells the user when it fails. `getName` gives the words by which the user knows what was to change. */
export async function orTellRefusal<Result>(getName: () => string, work: () => Promise<Result>): Promise<Result> {
  const era = getEra();
  try {
    return await work();
  } catch (failure) {
    // After a sign-out or in another workspace it concerns nobody any more.
    if (getEra() === era) showFailure(getName(), failure);
    throw failure;
  }
}
