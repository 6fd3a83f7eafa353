import { RestApi } from '@/core/api/RestApi';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import type { Arrival } from '../logic/matchArrivals';
import { toArrival, toChatArrival } from '../logic/toArrival';
import type { Target } from '../state/composer';

const FRESH = { cache: false } as const;

/** Asks for the user if their record has not loaded: every message would count as lost, and would be sent twice. */
const findUser = async () => getSignedInUser(store.getState()) ?? (await RestApi.getUserProfile()).data;

async function lookIn(conversationId: string, isNote = false): Promise<Arrival[]> {
  const [user, { data }] = await Promise.all([findUser(), RestApi.getTimeline({ id: conversationId, ...FRESH })]);
  const entries = data.items.filter(({ timelineType }) => (timelineType === 'NOTE') === isNote);
  return entries.flatMap((entry) => {
    const arrival = toArrival(entry, user);
    return arrival ? { ...arrival, entry, conversationId } : [];
  });
}

/** A first message creates a conversation or joins an existing one: search all conversations of the contact. */
async function lookForBeginning({ contactId, conversationType }: Extract<Target, { type: 'FIRST' }>) {
  const { data } = await RestApi.getUserConversations(contactId, FRESH);
  const found = data.filter(({ type }) => !conversationType || type === conversationType);
  return (await Promise.all(found.map(({ id }) => lookIn(id)))).flat();
}

/** Loads the newest entries that the signed-in user has written to this target. */
export async function fetchArrivals(target: Target): Promise<Arrival[]> {
  if (target.type === 'FIRST') return lookForBeginning(target);
  if ('conversationId' in target) return lookIn(target.conversationId, target.type === 'NOTE');
  const user = await findUser();
  const { data } =
    'threadId' in target
      ? await RestApi.teamchat.getThreadTimeline({ id: target.threadId, ...FRESH })
      : await RestApi.teamchat.getChatTimeline({ id: target.chatId, ...FRESH });
  return data.items.flatMap((item) => toChatArrival(item, user) ?? []);
}
