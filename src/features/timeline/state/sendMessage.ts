import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { createAppThunk, type RootState } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import type { ConversationTypeValue } from '@/model/conversation';
import type { LocalAttachment } from '@/model/files';
import type { SendMessageRequest, SendMessageResponse } from '@/model/message';
import type { TimelineObject } from '@/model/timeline';
import { getFileUsageTypeForConversation } from '../logic/getFileUsageTypeForConversation';
import { keepOwnPictures } from '../logic/keepOwnPictures';
import { trackSend } from './ownSends';

export type SendMessageArgument = {
  /** Under which the entries are shown. The receiver stands in the request. */
  conversationId: string;
  /** The conversation's channel. As the inbox knows it, unless given. */
  type?: ConversationTypeValue;
  payload: SendMessageRequest;
  /** What the timeline shows until the platform answers. */
  messages?: TimelineObject[];
  attachments?: LocalAttachment[];
  /** Who sends it, if that was settled earlier. */
  actor?: Actor;
};

async function uploadFiles(state: RootState, argument: SendMessageArgument, actor: Actor) {
  const { conversationId, type, payload: request, attachments } = argument;
  if (!attachments || !request.payload) return request;
  const usage = getFileUsageTypeForConversation(type ?? getInboxConversationById(state, conversationId)?.type);
  const fileIds = await new CorvalineAttachment(attachments, actor).uploadForConversation(usage);
  return { ...request, payload: { ...request.payload, fileIds } };
}

/** Uploads the files, then sends the message. Features send through `sendToCustomer`, which addresses it. */
export const sendMessage = createAppThunk(
  'chat/sendMessage',
  async (argument: SendMessageArgument, { getState }): Promise<SendMessageResponse> => {
    const { conversationId, actor = getActor() } = argument;
    const request = await uploadFiles(getState(), argument, actor);
    const { data } = await trackSend(conversationId, RestApi.sendMessage(request, { actor }));
    return { ...data, objects: keepOwnPictures(data.objects ?? [], argument.attachments ?? []) };
  },
);
