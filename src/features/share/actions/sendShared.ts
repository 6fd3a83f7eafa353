import { isOutcomeUnknown } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { fetchArrivals } from '@/features/composer/actions/fetchArrivals';
import { findAddress } from '@/features/composer/actions/findReceiver';
import { CLOCK_TOLERANCE, matchArrivals } from '@/features/composer/logic/matchArrivals';
import { getActivityMoment } from '@/features/inbox/logic/getActivityTime';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import type { SharedItem } from '@/platform/shareBridge';
import { toValidAttachments } from '../logic/toValidAttachments';

/** Sends the text and files shared by another app, as one message in this conversation. */
export async function sendShared({ id, type }: InboxConversation, text: string, files: readonly SharedItem[]) {
  const { data: details } = await RestApi.getMessageAdditionalData(id);
  const attachments = await toValidAttachments(files);
  const [fileIds, receiver] = await Promise.all([
    new CorvalineAttachment(attachments).uploadForConversation(getFileUsageTypeForConversation(type)),
    findAddress({ ...details, type }),
  ]);
  const after = getActivityMoment(details.lastActivity) ?? new Date(Date.now() - CLOCK_TOLERANCE).toISOString();
  const payload = { type: 'TEXT_MESSAGE', fileIds, payload: text || null, subject: null } as const;
  try {
    await RestApi.sendMessage({ payload, receiver });
  } catch (failure) {
    // Without an answer the message may have arrived: check that, or a second press would send it twice.
    const sent = { id, text, files: attachments, after };
    const hasArrived = async () =>
      matchArrivals([sent], await fetchArrivals({ type: 'MESSAGE', conversationId: id })).has(id);
    if (!isOutcomeUnknown(failure) || !(await hasArrived())) throw failure;
  }
}
