import { isOutcomeUnknown } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { findAddress } from '@/features/composer/actions/findReceiver';
import { lookFor } from '@/features/composer/actions/lookFor';
import { matchArrivals } from '@/features/composer/logic/matchArrivals';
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
  const payload = { type: 'TEXT_MESSAGE', fileIds, payload: text || null, subject: null } as const;
  try {
    await RestApi.sendMessage({ payload, receiver });
  } catch (failure) {
    // The answer alone may be lost: a second press would send it twice.
    const sent = { id, text, files: attachments, after: details.lastActivity?.sentAt ?? '' };
    const hasArrived = async () =>
      matchArrivals([sent], await lookFor({ type: 'MESSAGE', conversationId: id })).has(id);
    if (!isOutcomeUnknown(failure) || !(await hasArrived())) throw failure;
  }
}
