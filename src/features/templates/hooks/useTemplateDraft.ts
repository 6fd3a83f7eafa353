import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { getDraftWriter } from '@/features/composer/actions/getDraftWriter';
import { takeOverNews } from '@/features/composer/actions/takeOverNews';
import { getDraftKey } from '@/features/composer/logic/getDraftKey';
import { saveDraft } from '@/features/composer/queries/drafts';
import { draftSaved } from '@/features/composer/state/composers';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { toSlot, type WriteDraftDTO } from '@/model/draft';
import type { MessageTemplate } from '@/model/template';
import { prepareTemplateDraft } from '../actions/templateDraft';
import type { TemplateForm } from '../logic/templateForm';

/** In ms. A draft is saved when nothing was changed for this time. */
const PAUSE = 500;

/**
 * Saves a template that is being filled in as the conversation's draft on the platform, so that it opens again if the
 * app ends. It replaces the draft of the message there, and is deleted when the screen closes.
 */
export function useTemplateDraft(conversationId: string, template: MessageTemplate, form?: TemplateForm) {
  const apiClient = useWorkspaceApiClient();
  const isOn = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.PersistDraft);
  const isFocused = useIsFocused();

  function save(prepareBody: (actor: Actor) => Promise<WriteDraftDTO>, pause?: number) {
    const key = getDraftKey(conversationId, getInboxConversationById(store.getState(), conversationId));
    if (!key) return;
    const actor = getActor();
    const writer = getDraftWriter(conversationId);
    writer.add(async (isOutdated) => {
      const body = await prepareBody(actor);
      if (!isOutdated()) await takeOverNews(apiClient, conversationId, key, body);
      if (isOutdated() || actor.hasSignedOut) return;
      // The platform's draft of the message is replaced: without this the composer would not save it again.
      store.dispatch(draftSaved({ id: conversationId, slot: toSlot(key) }));
      writer.isUnsure = true;
      await saveDraft(apiClient, key, body);
    }, pause);
  }
  const keep = useEffectEvent((values: TemplateForm) =>
    save((actor) => prepareTemplateDraft(template, values, actor), PAUSE),
  );
  useEffect(() => {
    if (isOn && isFocused && form) keep(form);
  }, [isOn, isFocused, form]);
  useReactNavigationBeforeRemoveListener(() => {
    if (isOn) save(async () => ({ type: 'TEXT_MESSAGE', fileIds: [] }));
  });
}
