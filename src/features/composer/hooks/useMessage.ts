import { store, useAppSelector } from '@/core/store/store';
import { setDraft } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';
import { useTypingEvent } from './useTypingEvent';

/** The typed text of a conversation, team chat or thread. The store keeps it until it is sent. */
export function useMessage(id?: string) {
  const message = useAppSelector((state) => selectDraftMessage(state, id));
  const announceTyping = useTypingEvent(id, 'CHAT');
  return {
    message,
    /** For what the user types. Colleagues hear of it. */
    setMessage: (value: string) => {
      if (!id) return;
      store.dispatch(setDraft({ id, value }));
      announceTyping(id);
    },
  };
}
