import { setActorOf } from '@/core/api/errors';
import { getActor } from '@/core/session/Actor';
import { showFailure } from './showFailure';

/**
 * Runs `work`. If it fails, shows a toast and throws the failure on. `getName` returns the name of the action as the
 * user knows it.
 */
export async function orTellRefusal<Result>(getName: () => string, work: () => Promise<Result>): Promise<Result> {
  const actor = getActor();
  try {
    return await work();
  } catch (failure) {
    setActorOf(failure, actor);
    showFailure(getName(), failure);
    throw failure;
  }
}
