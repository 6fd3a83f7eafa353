import { Platform } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { dismissKeyboard } from '@/platform/keyboard';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { write } from '../state/composers';
import { getFiles } from '../state/selectors';
import { useAttachments } from './useAttachments';
import { useMessage } from './useMessage';

/** In ms. The list has to draw the new entry before it can scroll to it. */
const BEFORE_SCROLL = 150;

/** The text and files of a message to the customer, and the function that sends them. */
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
      // Read the present list from the store: `files` may be old, since a picker can stay open for long.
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
      // In the browser the field keeps the focus for the next message, as no keyboard covers the conversation.
      if (Platform.OS !== 'web') dismissKeyboard();
      ChatListRefs.get(conversationId)?.prepareForLayoutAnimationRender();
      setTimeout(() => ChatListRefs.get(conversationId)?.scrollToOffset({ offset: 0, animated: true }), BEFORE_SCROLL);
      return sendUnsentMessage(conversationId);
    },
  };
}
