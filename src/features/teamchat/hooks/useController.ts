import { store, useAppDispatch, useAppSelector } from '@/core/store/store';
import { useAttachments } from '@/features/composer/hooks/useAttachments';
import { useMessage } from '@/features/composer/hooks/useMessage';
import { getContent, getEditPlace, getFiles, write } from '@/features/composer/state/composers';
import type { LocalAttachment } from '@/model/files';
import { discardEdit, editMessage, getEditedMessage } from '../actions/editMessage';
import { getComposerId, type Place, sendUnsentChatMessage } from '../actions/sendUnsentChatMessage';
import { ListRefs } from '../state/ListRefs';

/** The list first takes the new message in. */
const BEFORE_SCROLL = 150;
const NONE: LocalAttachment[] = [];

/** What the composer of a chat or a thread holds: a new message, or while one is edited that one. */
export function useController(place: Place) {
  const dispatch = useAppDispatch();
  const id = getComposerId(place);
  const { message: draft, setMessage: setDraft } = useMessage(id);
  const picked = useAppSelector((state) => getFiles(state, id));
  const files = useAttachments(undefined, 'multiple', {
    attachments: picked,
    setAttachments: (change) =>
      dispatch(write({ id, files: typeof change === 'function' ? change(getFiles(store.getState(), id)) : change })),
  });
  const editedId = useAppSelector((state) => getEditedMessage(state, place)?.id);
  const editPlace = editedId && getEditPlace(editedId);
  const edit = useAppSelector((state) => (editPlace ? getContent(state, editPlace).text : ''));

  return {
    ...files,
    isEditing: !!editPlace,
    editedId,
    message: editPlace ? edit : draft,
    setMessage: (text: string) => (editPlace ? dispatch(write({ id: editPlace, text })) : setDraft(text)),
    /** Those picked for the new message wait until the edit is over. */
    attachments: editPlace ? NONE : files.attachments,
    /** For pickers that answer the whole new list. What came back from a message that was not sent is not theirs to drop. */
    replaceAttachments: (list: LocalAttachment[]) =>
      files.setAttachments((current) => [...current.filter((file) => !files.attachments.includes(file)), ...list]),
    stopEditing: discardEdit,
    editMessage: () => editMessage(place),
    sendMessage: () => {
      ListRefs.get(id)?.prepareForLayoutAnimationRender();
      setTimeout(() => ListRefs.get(id)?.scrollToEnd({ animated: true }), BEFORE_SCROLL);
      return sendUnsentChatMessage(place);
    },
  };
}
