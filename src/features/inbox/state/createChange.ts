import { getSignedInUserIds } from '@/core/store/account/selectors';
import { createAppThunk } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import { eraser, FETCH_CONVERSATIONS_NAME } from './eraser';

/**
 * A change of conversations that shows at once. When the platform refuses, it is taken back and the user is told;
 * `getTitle` gives the words by which the user knows the change.
 */
export const createChange = <Argument, Result = void>(
  type: string,
  getTitle: (t: Translator, argument: Argument) => string,
  send: (argument: Argument) => Promise<Result>,
) =>
  createAppThunk(type, async (argument: Argument, { getState }) => {
    const { id } = getSignedInUserIds(getState());
    try {
      const result = await send(argument);
      eraser[FETCH_CONVERSATIONS_NAME].erase(true);
      return result;
    } catch (failure) {
      // After a sign-out or in another workspace it concerns nobody any more.
      if (getSignedInUserIds(getState()).id === id) showFailure(getTitle(getTranslator(), argument), failure);
      throw failure;
    }
  });
