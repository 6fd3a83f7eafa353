import { Platform } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { dismissKeyboard } from '@/platform/keyboard';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { getFiles, write } from '../state/composers';
import { useAttachments } from './useAttachments';
import { useMessage } from './useMessage';

/** The list first takes the new entry in. */
const BEFORE_SCROLL = 150;

/** What both composers of a conversation hold, and how it is sent. */
export function useController(conversationId: string) {
  const { message, setMessage } = useMessage(conversationId);
  const files = useAppSelector((state) => getFiles(state, conversationId));
  const {
    attachments,
    setAttachments,
    remove: removeAttachment,
  } = useAttachments(undefined, 'multiple', {
    attachments: files,
    setAttachments: (change) => {
      // What is there by now: a picker can stay open for long.
      const next = typeof change === 'function' ? change(getFiles(store.getState(), conversationId)) : change;
      store.dispatch(write({ id: conversationId, files: next }));
    },
  });

  return {
    message,
    setMessage,
    attachments,
    setAttachments,
    removeAttachment,
    sendMessage: () => {
      // In the browser the next word follows at once: nothing covers the conversation there.
      if (Platform.OS !== 'web') dismissKeyboard();
      ChatListRefs.get(conversationId)?.prepareForLayoutAnimationRender();
      setTimeout(() => ChatListRefs.get(conversationId)?.scrollToOffset({ offset: 0, animated: true }), BEFORE_SCROLL);
      return sendUnsentMessage(conversationId);
    },
  };
}
