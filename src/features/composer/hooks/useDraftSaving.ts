import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { getActor } from '@/core/session/Actor';
import { store, useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import { EMPTY_PROSEMIRROR_NODE, getDocumentFromString } from '@/model/richText';
import { getDraftWriter } from '../actions/getDraftWriter';
import { rememberUploads } from '../actions/rememberUploads';
import { type LatestDrafts, saveComposerDraft } from '../actions/saveComposerDraft';
import { getDraftKey } from '../logic/getDraftKey';
import { getWriteDraftDTOFromV4SendMessagePayload } from '../logic/getWriteDraftDTOFromV4SendMessagePayload';
import type { LatestDraft } from '../queries/drafts';
import { getNotePlace, isOnItsWay } from '../state/composer';
import { getContent, getFiles, getSending, selectDraftMessage } from '../state/selectors';

/** In ms. A draft is saved when nothing was changed for this time. */
const PAUSE = 1000;

export type Drafts = {
  conversationId: string;
  /** The platform's draft; `undefined` while that is not loaded. */
  latestMessage?: LatestDraft | null;
  latestNote?: LatestDraft | null;
  /** False when no message can be sent now. Its text is then read-only, and must not be saved. */
  canWrite: boolean;
  canSaveMessage: boolean;
  canSaveNote: boolean;
};

/** Saves what is typed in a conversation as drafts on the platform. */
export function useDraftSaving(drafts: Drafts) {
  const { conversationId, latestMessage, latestNote, canWrite, canSaveMessage, canSaveNote } = drafts;
  const apiClient = useWorkspaceApiClient();
  const isFocused = useIsFocused();
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const type = conversation?.type;
  const text = useAppSelector((state) => selectDraftMessage(state, conversationId));
  const noteId = getNotePlace(conversationId);
  const note = useAppSelector((state) => selectDraftMessage(state, noteId));
  const attachments = useAppSelector((state) => getFiles(state, conversationId));
  const replyTo = useAppSelector((state) => getContent(state, conversationId).replyTo) || null;
  const key = conversation && getDraftKey(conversationId, conversation);

  const latest = useRef<LatestDrafts>({});
  useEffect(() => {
    latest.current.message = latestMessage;
  }, [latestMessage]);
  useEffect(() => {
    latest.current.note = latestNote;
  }, [latestNote]);

  function saveMessage(pause?: number) {
    if (!key || !canSaveMessage || (!canWrite && text.trim())) return;
    const actor = getActor();
    // The first message creates the conversation, to which what is typed now belongs. Saved for the address it would
    // stay there, and the list of drafts would offer to send it again.
    const isTooEarly = conversation?.temporary && getSending(store.getState(), conversationId).some(isOnItsWay);
    getDraftWriter(conversationId).add(async (isOutdated) => {
      // Not what was rendered: the save before this one may have added a text from another device.
      const { text: payload, subject, files: picked } = getContent(store.getState(), conversationId);
      const files = isTooEarly ? [] : picked;
      const usage = getFileUsageTypeForConversation(type);
      const fileIds = await new CorvalineAttachment(files, actor).uploadForConversation(usage, { isQuiet: true });
      rememberUploads(conversationId, files, usage);
      if (isOutdated()) return;
      const isEmpty = isTooEarly || (!payload.trim() && fileIds.length === 0);
      const content = isEmpty ? { payload: null, subject: null } : { payload, replyTo, subject: subject || null };
      const body = getWriteDraftDTOFromV4SendMessagePayload({ type: 'TEXT_MESSAGE', fileIds, ...content });
      await saveComposerDraft({ apiClient, conversationId, key, latest: latest.current, actor }, body, isOutdated);
    }, pause);
  }
  function saveNote(pause?: number) {
    if (!key || !canSaveNote) return;
    const actor = getActor();
    getDraftWriter(noteId).add((isOutdated) => {
      const latestText = selectDraftMessage(store.getState(), noteId);
      const content = latestText ? getDocumentFromString(latestText) : EMPTY_PROSEMIRROR_NODE;
      const body = { type: 'NOTE', content } as const;
      return saveComposerDraft({ apiClient, conversationId, key, latest: latest.current, actor }, body, isOutdated);
    }, pause);
  }

  // A change of the platform's draft is a reason to save too: it is deleted with a sent message, even if its text was
  // typed after that. After each save the draft is loaded once more, since another device may have replaced it at the same
  // moment. Effect events, so that `replyTo` alone triggers no save: it is cleared when the screen closes.
  const keepMessage = useEffectEvent(() => saveMessage(PAUSE));
  const keepNote = useEffectEvent(() => {
    // Not what was rendered: a draft that has just loaded is only in the store yet.
    const isEmpty = !selectDraftMessage(store.getState(), noteId);
    // At once: when other devices hear of the note that was sent, its draft has to be gone.
    saveNote(isEmpty ? 0 : PAUSE);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: saves again when one of them changes
  useEffect(() => {
    if (isFocused) keepMessage();
  }, [isFocused, canSaveMessage, text, attachments, type, latestMessage]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: saves again when one of them changes
  useEffect(() => {
    if (isFocused) keepNote();
  }, [isFocused, canSaveNote, note, latestNote]);
  useEffect(() => {
    // Now, not after the pause: a template that is filled in on the next screen replaces the draft of the message.
    if (!isFocused) getDraftWriter(conversationId).flush();
  }, [isFocused, conversationId]);
  useReactNavigationBeforeRemoveListener(() => {
    saveMessage();
    saveNote();
  });
}
