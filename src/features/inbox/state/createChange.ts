import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import { refreshList } from './refreshList';

/**
 * A change of conversations that shows at once. When the platform refuses, it is taken back and the user is told;
 * `getIds` names the conversations, whose changes are sent one after the other; `getTitle` gives the words by which the
 * user knows the change.
 */
export const createChange = <Argument, Result = void>(
  type: string,
  getIds: (argument: Argument) => string[],
  getTitle: (t: Translator, argument: Argument) => string,
  send: (argument: Argument) => Promise<Result>,
) =>
  createAppThunk(type, async (argument: Argument, { dispatch }) => {
    const era = getEra();
    try {
      return await inTurn(getIds(argument), () => send(argument));
    } catch (failure) {
      // After a sign-out or in another workspace it concerns nobody any more.
      if (getEra() === era) {
        showFailure(getTitle(getTranslator(), argument), failure);
        // Something is not as it was shown here: one conversation that is gone makes the platform refuse all of them.
        void dispatch(refreshList());
      }
      throw failure;
    }
  });
