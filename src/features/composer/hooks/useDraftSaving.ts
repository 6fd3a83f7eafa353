import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { type Actor, getActor } from '@/core/session/Actor';
import { store, useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import { type DraftKey, toSlot } from '@/model/draft';
import { EMPTY_PROSEMIRROR_NODE, getDocumentFromString } from '@/model/richText';
import { getDraftWriter } from '../actions/getDraftWriter';
import { rememberUploads } from '../actions/rememberUploads';
import { getNewestTime } from '../actions/sendToCustomer';
import { type TextBody, takeOverNews, toSaved } from '../actions/takeOverNews';
import { getDraftKey } from '../logic/getDraftKey';
import { getWriteDraftDTOFromV4SendMessagePayload } from '../logic/getWriteDraftDTOFromV4SendMessagePayload';
import { shouldPersistDraft } from '../logic/shouldPersistDraft';
import { type LatestDraft, saveDraft } from '../queries/drafts';
import { getNotePlace, isOnItsWay } from '../state/composer';
import { draftSaved } from '../state/composers';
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

  const latest = useRef<{ message?: LatestDraft | null; note?: LatestDraft | null }>({});
  useEffect(() => {
    latest.current.message = latestMessage;
  }, [latestMessage]);
  useEffect(() => {
    latest.current.note = latestNote;
  }, [latestNote]);

  async function save(draftKey: DraftKey, given: TextBody, actor: Actor, isOutdated: () => boolean) {
    const isNote = given.type === 'NOTE';
    const composerId = isNote ? noteId : conversationId;
    const writer = getDraftWriter(composerId);
    const isSaved = !writer.isUnsure && !shouldPersistDraft(given, latest.current.message, latest.current.note);
    if (isSaved && !writer.isUnchecked) return;
    const body = await takeOverNews(apiClient, conversationId, draftKey, given, isOutdated);
    // After a sign-out it would become a draft of the next user.
    if (!body || actor.hasSignedOut) return;
    writer.isUnchecked = false;
    if (isSaved && body === given) return;
    const mayBeGone = !isNote && getSending(store.getState(), conversationId).some(isOnItsWay);
    const saved = toSaved(body);
    writer.saved = saved;
    // Before the request: a message sent during it can delete the draft.
    const after = getNewestTime(conversationId);
    writer.isUnsure = true;
    const answer = await saveDraft(apiClient, draftKey, body);
    if (actor.hasSignedOut) return;
    writer.isUnsure = false;
    writer.isUnchecked = true;
    latest.current[isNote ? 'note' : 'message'] = answer ?? null;
    const draft = answer && { ...saved, id: answer.id, after, savedAt: answer.lastModifiedAt, mayBeGone };
    store.dispatch(draftSaved({ id: composerId, slot: toSlot(draftKey), draft }));
  }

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
      await save(key, body, actor, isOutdated);
    }, pause);
  }
  function saveNote(pause?: number) {
    if (!key || !canSaveNote) return;
    const actor = getActor();
    getDraftWriter(noteId).add((isOutdated) => {
      const latestText = selectDraftMessage(store.getState(), noteId);
      const content = latestText ? getDocumentFromString(latestText) : EMPTY_PROSEMIRROR_NODE;
      return save(key, { type: 'NOTE', content }, actor, isOutdated);
    }, pause);
  }

  // A change of the platform's draft is a reason to save too: it is deleted with a sent message, even if its text was
  // typed after that. A save changes it as well, which leads to the look for which `isUnchecked` waits. Effect events, so
  // that `replyTo` alone triggers no save: it is cleared when the screen closes.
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
