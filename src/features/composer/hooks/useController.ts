import { Platform } from 'react-native';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { dismissKeyboard } from '@/platform/keyboard';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { useAttachments } from './useAttachments';
import { useMessage } from './useMessage';

/** The text and files of a message to the customer, and the function that sends them. */
export function useController(conversationId: string) {
  const { message, setMessage } = useMessage(conversationId);
  const files = useAttachments(conversationId);

  return {
    message,
    setMessage,
    ...files,
    sendMessage: () => {
      // In the browser the field keeps the focus for the next message, as no keyboard covers the conversation.
      if (Platform.OS !== 'web') dismissKeyboard();
      ChatListRefs.get(conversationId)?.showNewEntry();
      return sendUnsentMessage(conversationId);
    },
  };
}
