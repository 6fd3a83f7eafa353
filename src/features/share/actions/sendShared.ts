import { RestApi } from '@/core/api/RestApi';
import { findAddress } from '@/features/composer/actions/findReceiver';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import type { SharedItem } from '@/platform/shareBridge';
import { toValidAttachments } from '../logic/toValidAttachments';

/** Sends what another app has shared as one message to the conversation's customer, on its channel. */
export async function sendShared({ id, type }: InboxConversation, text: string, files: readonly SharedItem[]) {
  const { data: details } = await RestApi.getMessageAdditionalData(id);
  const attachments = await toValidAttachments(files);
  const [fileIds, receiver] = await Promise.all([
    new CorvalineAttachment(attachments).uploadForConversation(getFileUsageTypeForConversation(type)),
    findAddress({ ...details, type }),
  ]);
  await RestApi.sendMessage({
    payload: { type: 'TEXT_MESSAGE', fileIds, payload: text || null, subject: null },
    receiver,
  });
}
