import { useEffect, useEffectEvent } from 'react';
import { store, useAppSelector } from '@/core/store/store';
import { useAttachments } from '@/features/composer/hooks/useAttachments';
import { useMessage } from '@/features/composer/hooks/useMessage';
import { getEditPlace } from '@/features/composer/state/composer';
import { composerMoved, write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import type { LocalAttachment } from '@/model/files';
import { discardEdit, editMessage, getEditedMessage, leaveEdit } from '../actions/editMessage';
import { getComposerId, sendUnsentChatMessage } from '../actions/sendUnsentChatMessage';
import { ListRefs } from '../state/ListRefs';
import { getMessageToEdit } from '../state/selectChats';
import type { Place } from '../state/types';

const NONE: LocalAttachment[] = [];

/** The state of the composer of a chat or a thread: the new message, or the one being edited. */
export function useController(place: Place) {
  const id = getComposerId(place);
  const { message: draft, setMessage: setDraft } = useMessage(id);
  const files = useAttachments(id);
  const editedId = useAppSelector((state) => getEditedMessage(state, place)?.id);
  const editPlace = editedId && getEditPlace(editedId);
  const edit = useAppSelector((state) => (editPlace ? getContent(state, editPlace).text : ''));

  // The message can disappear without a live event, when the chat loads again after a lost connection. Nobody could open
  // the edit again, so its text becomes a new message.
  const keepLostEdit = useEffectEvent((lostId: string) => {
    const state = store.getState();
    if (getMessageToEdit(state)?.id !== lostId || getEditedMessage(state, place)) return;
    store.dispatch(composerMoved({ from: getEditPlace(lostId), to: id }));
    leaveEdit();
  });
  useEffect(() => {
    if (editedId) return () => keepLostEdit(editedId);
  }, [editedId]);

  return {
    ...files,
    isEditing: !!editPlace,
    editedId,
    message: editPlace ? edit : draft,
    setMessage: (text: string) => (editPlace ? store.dispatch(write({ id: editPlace, text })) : setDraft(text)),
    /** Files belong to the new message, so none are shown while another message is edited. */
    attachments: editPlace ? NONE : files.attachments,
    stopEditing: discardEdit,
    editMessage: () => editMessage(place),
    sendMessage: () => {
      ListRefs.get(id)?.showNewEntry();
      return sendUnsentChatMessage(place);
    },
  };
}
