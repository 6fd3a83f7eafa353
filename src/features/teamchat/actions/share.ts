import { isOutcomeUnknown, setActorOf } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { getActor } from '@/core/session/Actor';
import { getSignedInUser } from '@/core/store/account/selectors';
import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { CLOCK_TOLERANCE } from '@/features/composer/logic/matchArrivals';
import { isWrittenBy } from '@/features/composer/logic/toArrival';
import { toLightText } from '@/model/richText';
import { isGroup, type TeamchatReceiver } from '../logic/receivers';
import { shareConversation, shareMessage } from '../state/messageActions';
import { getDirectWithUser } from '../state/selectDirects';
import { getGroupFromSearch } from '../state/selectSearch';
import { startChat } from './startChat';

/** The conversation with a customer that is shared, or one message of it. */
export type SharedRecord = { conversationId: string } | { messageId: string };

type Missed = { receiver: TeamchatReceiver; reason: unknown };

/** Returns the id of the receiver's chat. Joins the group or creates the direct chat first if needed. */
async function provideChat(receiver: TeamchatReceiver): Promise<string> {
  if (isGroup(receiver)) {
    // Read the group from the store: an earlier attempt may have joined it already.
    await startChat(getGroupFromSearch(store.getState(), receiver.id) ?? receiver, false);
    return receiver.id;
  }
  await startChat({ id: receiver.id }, false);
  const direct = getDirectWithUser(store.getState(), receiver.id);
  if (!direct) throw new Error('The chat is gone');
  return direct.id;
}

/** Whether the user has shared this in the chat since that time. */
async function hasArrived(chatId: string, shared: SharedRecord, note: string, since: number) {
  const { data } = await RestApi.teamchat.getChatTimeline({ id: chatId, cache: false });
  const user = getSignedInUser(store.getState());
  return data.items.some(
    ({ message, conversation, text, createdAt, createdByUser }) =>
      ('messageId' in shared ? message?.id === shared.messageId : conversation?.id === shared.conversationId) &&
      toLightText(text ?? '') === toLightText(note) &&
      Date.parse(createdAt) > since &&
      isWrittenBy(user, createdByUser),
  );
}

/** Shares whose request got no answer and that were not found in the chat yet, with the time since when to look. */
const unanswered = new Map<string, number>();
forgetAfter('workspace', () => unanswered.clear());

async function post(chatId: string, shared: SharedRecord, note: string) {
  const message = note || undefined;
  const key = JSON.stringify([chatId, shared, note]);
  const since = unanswered.get(key) ?? Date.now() - CLOCK_TOLERANCE;
  const isThere = () => hasArrived(chatId, shared, note, since);
  // Without a connection the first attempt could not be checked. Do that now, or it would be shared twice.
  if (unanswered.has(key) && (await isThere())) return void unanswered.delete(key);
  try {
    await ('messageId' in shared
      ? store.dispatch(shareMessage({ ...shared, chatId, message })).unwrap()
      : store.dispatch(shareConversation({ ...shared, chatId, message })).unwrap());
  } catch (failure) {
    if (!isOutcomeUnknown(failure)) throw failure;
    unanswered.set(key, since);
    if (!(await isThere())) throw failure;
  }
  unanswered.delete(key);
}

/** Shares with all receivers, each in their own chat. Returns those for whom it failed. */
export async function share(
  receivers: readonly TeamchatReceiver[],
  shared: SharedRecord,
  note: string,
): Promise<Missed[]> {
  const actor = getActor();
  const missed: Missed[] = [];
  const posts: Promise<unknown>[] = [];
  for (const receiver of receivers) {
    const miss = (reason: unknown) => {
      // If the workspace was changed meanwhile, a retry must not be offered in the new one.
      setActorOf(reason, actor);
      missed.push({ receiver, reason });
    };
    try {
      const chatId = await provideChat(receiver);
      posts.push(post(chatId, shared, note).catch(miss));
    } catch (reason) {
      miss(reason);
    }
  }
  await Promise.all(posts);
  return missed;
}
