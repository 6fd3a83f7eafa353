import { RestApi } from '@/core/api/RestApi';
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
};

async function uploadFiles(state: RootState, argument: SendMessageArgument) {
  const { conversationId, type, payload: request, attachments } = argument;
  if (!attachments || !request.payload) return request;
  const usage = getFileUsageTypeForConversation(type ?? getInboxConversationById(state, conversationId)?.type);
  const fileIds = await new CorvalineAttachment(attachments).uploadForConversation(usage);
  return { ...request, payload: { ...request.payload, fileIds } };
}

/** Uploads the files, then sends the message. Features send through `sendToCustomer`, which addresses it. */
export const sendMessage = createAppThunk(
  'chat/sendMessage',
  async (argument: SendMessageArgument, { getState }): Promise<SendMessageResponse> => {
    const request = await uploadFiles(getState(), argument);
    const { data } = await trackSend(argument.conversationId, RestApi.sendMessage(request));
    return { ...data, objects: keepOwnPictures(data.objects ?? [], argument.attachments ?? []) };
  },
);
