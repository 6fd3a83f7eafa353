/*
 * Removes one handle from a contact, but only once the destructive button of a dialog is pressed;
 * until then nothing is dispatched.
 */
import { ask } from '@/core/helpers/ask';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import type { ContactHandle } from '@/model/contact';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { deleteContactHandle } from '../state/actions';

/** Deletes a phone number or an e-mail address, after a confirmation. */
export function deleteExtraContactHandle({ id, handle }: { id: string; handle: ContactHandle }) {
  dismissKeyboard();
  haptic.medium();
  const texts = getTranslator().contactProfile.editProfile.deleteHandle;
  // The title knows two kinds: `PHONE` is worded as 'phone', every other type as 'email'.
  ask(texts.title(handle.type === 'PHONE' ? 'phone' : 'email'), texts.description(), [
    {
      text: texts.delete(),
      style: 'destructive',
      onPress: withHaptic(async () => {
        // Comes before the dispatch, so that the animation is prepared when the store change
        // alters the layout.
        prepareLayoutAnimation();
        const outcome = await store.dispatch(deleteContactHandle({ id, handleIds: [handle.id] }));
        // A failed thunk resolves with a rejected action instead of throwing, so the outcome has
        // to be matched.
        if (deleteContactHandle.rejected.match(outcome)) showFailure(texts.delete(), outcome.payload);
      }),
    },
    { text: texts.cancel(), style: 'cancel' },
  ]);
}
