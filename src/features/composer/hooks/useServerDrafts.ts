import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { getChatMessages } from '@/features/timeline/state/selectors';
import { getDraftWriter } from '../actions/getDraftWriter';
import { takeOverMessage, takeOverNote } from '../actions/takeOverDraft';
import { getDraftKey } from '../logic/getDraftKey';
import { toArrival } from '../logic/toArrival';
import { getLatestDraft, type LatestDraft, useLatestDraft } from '../queries/drafts';
import { getNotePlace } from '../state/composer';
import { getComposer, getContent } from '../state/selectors';

/** No cache: a draft may have been written on another device since. */
const FRESH = { gcTime: 0, retry: 2, retryDelay: 5000 };
/** In ms. After this time the composer opens without the draft. A draft that arrives later is merged into the text. */
const PATIENCE = 1500;
/** In ms. Lets the conversation finish its opening animation first. */
const BEFORE_TEMPLATE = 500;

type Query = ReturnType<typeof useLatestDraft>;
const isFirstTry = ({ isLoading, failureCount }: Query) => isLoading && failureCount === 0;
/** Whether the platform's draft has loaded or failed to. Saving before that could overwrite a draft nobody has seen. */
const isSettled = ({ data, fetchStatus }: Query) => data !== undefined || fetchStatus === 'idle';

function useIsLate(isLoading: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLate;
}

/** Opens a template again that was being filled in when the app ended. */
function useUnfinishedTemplate(conversationId: string, type?: string | null) {
  const [template, setTemplate] = useState<Extract<LatestDraft, { type: 'WHATS_APP_TEMPLATE_MESSAGE' }>>();
  const isFocused = useIsFocused();
  const isMeant = isFocused && type === 'WHATS_APP';
  useEffect(() => {
    if (!template || !isMeant) return;
    const timer = setTimeout(() => {
      setTemplate(undefined);
      // It is, or was replaced by, a template that was filled in here meanwhile: the customer could get it twice.
      if (getDraftWriter(conversationId).isUnsure) return;
      openBottomSheet('ComposeTemplate', { conversationId, template: template.template, draftTemplate: template });
    }, BEFORE_TEMPLATE);
    return () => clearTimeout(timer);
  }, [conversationId, isMeant, template]);
  return { isWaiting: !!template && type === 'WHATS_APP', setTemplate };
}

/** Loads the platform's drafts of a conversation into its composer. */
export function useServerDrafts(conversationId: string) {
  const apiClient = useWorkspaceApiClient();
  const { initialInputType } = useChatRoute().params;
  const isOn = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.DraftController);
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const type = conversation?.type;
  const key = getDraftKey(conversationId, conversation);

  const message = useLatestDraft(apiClient, () =>
    isOn && key ? { ...FRESH, params: { group: 'MESSAGE', ...key } } : { enabled: false },
  );
  const note = useLatestDraft(apiClient, () =>
    isOn && key ? { ...FRESH, params: { group: 'NOTE', ...key } } : { enabled: false },
  );
  const template = useUnfinishedTemplate(conversationId, type);

  /** Only the first answer may open a template: a later one comes from another device. */
  const hasTakenFirst = useRef(false);
  // Read from the cache, not from the rendered results: a save that has ended since then would count as undone, and its
  // text would be removed from the composer.
  const takeMessage = useEffectEvent(() => {
    if (!key) return;
    const draft = getLatestDraft(apiClient, { group: 'MESSAGE', ...key });
    if (draft === undefined) return;
    void takeOverMessage(conversationId, key, draft);
    if (!hasTakenFirst.current && draft?.type === 'WHATS_APP_TEMPLATE_MESSAGE') template.setTemplate(draft);
    hasTakenFirst.current = true;
  });
  const takeNote = useEffectEvent(() => {
    if (!key) return;
    const draft = getLatestDraft(apiClient, { group: 'NOTE', ...key });
    if (draft !== undefined) takeOverNote(conversationId, key, draft);
  });
  useEffect(() => {
    if (message.data !== undefined) takeMessage();
  }, [message.data]);
  useEffect(() => {
    if (note.data !== undefined) takeNote();
  }, [note.data]);

  // A new own message may be a draft sent on another device: load the draft again, or it could be sent twice.
  const newestOwnId = useAppSelector((state) => {
    const [newest] = getChatMessages(state, conversationId);
    return newest && toArrival(newest, getSignedInUser(state))?.id;
  });
  const askAgain = useEffectEvent(() => {
    const isFilled = (id: string) => {
      const { text, files } = getContent(store.getState(), id);
      return text !== '' || files.length > 0;
    };
    if (isOn && key && isFilled(conversationId)) void message.refetch();
    if (isOn && key && isFilled(getNotePlace(conversationId))) void note.refetch();
  });
  useEffect(() => {
    if (newestOwnId) askAgain();
  }, [newestOwnId]);

  // The draft is gone, and it is being found out whether its text was sent: do not offer to send it again until then.
  const isUndecided = useAppSelector(
    (state) => message.data === null && getComposer(state, conversationId)?.stored !== undefined,
  );
  const isAsking = isFirstTry(initialInputType === 'NOTE' ? note : message) || isUndecided;
  const isLate = useIsLate(isAsking);
  // After opening a link the channel is not known yet. It may accept no answer now, so wait before text can be typed.
  const isUnknown = !type && !conversation?.isError && !conversation?.temporary;
  const isLoading = (isAsking && !isLate) || isUnknown;
  // Never go back to loading: a new conversation changes its id with the first message, while the user is typing.
  const [isReady, setIsReady] = useState(!isLoading);
  if (!isLoading && !isReady) setIsReady(true);

  return {
    isLoading: !isReady && isLoading,
    latestMessage: message.data,
    latestNote: note.data,
    canSaveMessage: isSettled(message) && !template.isWaiting,
    canSaveNote: isSettled(note),
  };
}
