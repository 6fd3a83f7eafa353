import { store } from '@/core/store/store';
import { isGroup, type Receiver } from '../logic/receivers';
import { shareConversation, shareMessage } from '../state/messageActions';
import { getDirectWithUser } from '../state/selectDirects';
import { getGroupFromSearch } from '../state/selectSearch';
import { startChat } from './startChat';

/** What a customer and the company have written. */
export type SharedRecord = { conversationId: string } | { messageId: string };

type Missed = { receiver: Receiver; reason: unknown };

/** The group is joined and the direct chat begun when needed. */
async function provideChat(receiver: Receiver): Promise<string> {
  if (isGroup(receiver)) {
    // A second try must know that the first one has joined.
    await startChat(getGroupFromSearch(store.getState(), receiver.id) ?? receiver, false);
    return receiver.id;
  }
  await startChat({ id: receiver.id }, false);
  const direct = getDirectWithUser(store.getState(), receiver.id);
  if (!direct) throw new Error('The chat is gone');
  return direct.id;
}

const post = (chatId: string, shared: SharedRecord, note: string) => {
  const message = note || undefined;
  return 'messageId' in shared
    ? store.dispatch(shareMessage({ ...shared, chatId, message })).unwrap()
    : store.dispatch(shareConversation({ ...shared, chatId, message })).unwrap();
};

/** Shares into the chat with everybody named. Answers whom it has not reached. */
export async function share(receivers: readonly Receiver[], shared: SharedRecord, note: string): Promise<Missed[]> {
  const missed: Missed[] = [];
  const posts: Promise<unknown>[] = [];
  for (const receiver of receivers) {
    const miss = (reason: unknown) => void missed.push({ receiver, reason });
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
