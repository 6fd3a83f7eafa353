import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import { refreshList } from './refreshList';

/**
 * Creates a thunk that changes conversations. The change shows at once; if the platform refuses it, it is taken back
 * and a toast says so. `getIds` returns the changed conversations: changes of the same one are sent one after the
 * other. `getTitle` returns the name of the change for the toast.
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
      return await orTellRefusal(
        () => getTitle(getTranslator(), argument),
        () => inTurn(getIds(argument), () => send(argument)),
      );
    } catch (failure) {
      // The list may be out of date: the platform refuses all the changes when one of the conversations is gone.
      if (getEra() === era) void dispatch(refreshList());
      throw failure;
    }
  });
