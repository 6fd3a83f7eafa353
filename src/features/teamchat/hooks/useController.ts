import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useAttachments } from '@/features/composer/hooks/useAttachments';
import { useMessage } from '@/features/composer/hooks/useMessage';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import type { LocalAttachment } from '@/model/files';
import { editMessage } from '../actions/editMessage';
import { getComposerId, type Place, sendUnsentChatMessage } from '../actions/sendUnsentChatMessage';
import { setMessageToEdit } from '../state/helpers';
import { ListRefs } from '../state/ListRefs';
import { getMessageToEdit } from '../state/selectChats';

type Change = LocalAttachment[] | ((attachments: LocalAttachment[]) => LocalAttachment[]);

/** The list first takes the new message in. */
const BEFORE_SCROLL = 150;
const NONE: LocalAttachment[] = [];

/** What the composer of a chat or a thread holds: a new message, or while one is edited that one. */
export function useController(place: Place) {
  const dispatch = useAppDispatch();
  const id = getComposerId(place);
  const { message: draft, setMessage: setDraft } = useMessage(id);
  const files = useAttachments(undefined, 'multiple', {
    attachments: unsentFiles.useValue(id),
    setAttachments: (change: Change) =>
      unsentFiles.set(id, typeof change === 'function' ? change(unsentFiles.get(id)) : change),
  });
  // There is one edit for the whole team chat, and chats can lie above each other.
  const edited = useAppSelector((state) => {
    const message = getMessageToEdit(state);
    return message?.chatId === place.chatId ? message : null;
  });

  return {
    ...files,
    isEditing: edited !== null,
    editedId: edited?.id,
    message: edited ? (edited.text ?? '') : draft,
    setMessage: (text: string) => (edited ? dispatch(setMessageToEdit({ text })) : setDraft(text)),
    /** Those picked for the new message wait until the edit is over. */
    attachments: edited ? NONE : files.attachments,
    /** For pickers that answer the whole new list. What came back from a message that was not sent is not theirs to drop. */
    replaceAttachments: (list: LocalAttachment[]) =>
      files.setAttachments((current) => [...current.filter((file) => !files.attachments.includes(file)), ...list]),
    stopEditing: () => dispatch(setMessageToEdit(null)),
    editMessage: () => editMessage(place),
    sendMessage: () => {
      ListRefs.get(id)?.prepareForLayoutAnimationRender();
      setTimeout(() => ListRefs.get(id)?.scrollToEnd({ animated: true }), BEFORE_SCROLL);
      return sendUnsentChatMessage(place);
    },
  };
}
