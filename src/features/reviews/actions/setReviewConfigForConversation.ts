import { RestApi } from '@/core/api/RestApi';
import { store } from '@/core/store/store';
import { addToDraft } from '@/features/composer/actions/addToDraft';
import { getRealId, isNewPlace } from '@/features/composer/state/composer';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { ReviewConfigEntry } from '@/model/review';
import { getStringFromDocument } from '@/model/richText';

/**
 * Writes a request for a review into the composer of a conversation. `isWanted` returns false if the user has cancelled it
 * meanwhile: the text would then end up in whatever they have begun to write.
 */
export async function setReviewConfigForConversation(
  reviewConfig: ReviewConfigEntry,
  conversationId: string,
  isWanted = () => true,
) {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  if (!conversation) return;
  const { id, requestTemplateId, staticReviewLink } = reviewConfig;
  if (!requestTemplateId) {
    if (staticReviewLink) addToDraft(conversationId, staticReviewLink);
    return;
  }
  const realId = getRealId(conversationId);
  const { data } = await RestApi.getPopulatedTemplate(
    requestTemplateId,
    id,
    conversation.messageChannelConfiguration?.id,
    conversation.contact?.id,
    // The platform does not know a new conversation before its first message.
    isNewPlace(realId) ? undefined : realId,
  );
  if (isWanted()) addToDraft(conversationId, getStringFromDocument(data.body));
}
