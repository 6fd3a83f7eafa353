import { isOutcomeUnknown } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { forgetAfter } from '@/core/store/endings';
import { fetchArrivals } from '@/features/composer/actions/fetchArrivals';
import { findChannelAndHandle } from '@/features/composer/actions/findReceiver';
import { CLOCK_TOLERANCE, matchArrivals } from '@/features/composer/logic/matchArrivals';
import { getActivityMoment } from '@/features/inbox/logic/getActivityTime';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getFileUsageTypeForConversation } from '@/features/timeline/logic/getFileUsageTypeForConversation';
import type { LocalAttachment } from '@/model/files';
import type { SharedItem } from '@/platform/shareBridge';
import { toValidAttachments } from '../logic/toValidAttachments';

type Sent = Parameters<typeof matchArrivals>[0][number];

/** Messages whose request got no answer and that were not found in their conversation yet. */
const unanswered = new Map<string, Sent>();
forgetAfter('workspace', () => unanswered.clear());

/** Whether the platform has the message. */
const hasArrived = async (sent: Sent, actor: Actor) =>
  matchArrivals([sent], await fetchArrivals({ type: 'MESSAGE', conversationId: sent.id }, actor)).has(sent.id);

type Message = { conversation: InboxConversation; text: string; files: LocalAttachment[]; key: string; actor: Actor };

async function send({ conversation: { id, type }, text, files, key, actor }: Message) {
  const earlier = unanswered.get(key);
  // Without a connection the first attempt could not be checked. Do that now, or the customer would get it twice.
  if (earlier && (await hasArrived(earlier, actor))) return void unanswered.delete(key);
  const { data: details } = await RestApi.getMessageAdditionalData(id, { actor });
  const [fileIds, receiver] = await Promise.all([
    new CorvalineAttachment(files, actor).uploadForConversation(getFileUsageTypeForConversation(type)),
    // To an address, the platform begins a new conversation with each mail.
    type === 'MAIL'
      ? ({ type: 'CONVERSATION', conversationId: id } as const)
      : findChannelAndHandle({ ...details, type }, actor),
  ]);
  const after = getActivityMoment(details.lastActivity) ?? new Date(Date.now() - CLOCK_TOLERANCE).toISOString();
  const payload = { type: 'TEXT_MESSAGE', fileIds, payload: text || null, subject: null } as const;
  try {
    await RestApi.sendMessage({ payload, receiver }, { actor });
  } catch (failure) {
    if (!isOutcomeUnknown(failure)) throw failure;
    const sent = earlier ?? { id, text, files, after };
    unanswered.set(key, sent);
    if (!(await hasArrived(sent, actor))) throw failure;
  }
  unanswered.delete(key);
}

/**
 * The messages being sent. On Android another share removes their sheet meanwhile. When the user comes back to it, it
 * opens anew, and Share can be pressed once more.
 */
const underWay = new Map<string, Promise<void>>();

/** Sends the text and files shared by another app, as one message in this conversation. */
export async function sendShared(conversation: InboxConversation, text: string, items: readonly SharedItem[]) {
  // On Android the next share can be for another workspace, and its code runs in the same process.
  const actor = getActor();
  const files = await toValidAttachments(items);
  // Not the addresses: each time the sheet opens, phones copy the files again.
  const key = JSON.stringify([conversation.id, text, files.map(({ name, size }) => [name, size])]);
  const sending =
    underWay.get(key) ?? send({ conversation, text, files, key, actor }).finally(() => underWay.delete(key));
  underWay.set(key, sending);
  return sending;
}
