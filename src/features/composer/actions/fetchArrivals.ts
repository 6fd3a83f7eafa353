import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import type { Arrival } from '../logic/matchArrivals';
import { toArrival, toChatArrival } from '../logic/toArrival';
import type { Target } from '../state/composer';

type Options = { actor: Actor; cache: false };

/**
 * The user as this workspace knows them. Asks the platform if the store lacks that record: otherwise every message would
 * count as lost, and would be sent twice.
 */
async function findUser({ actor }: Options) {
  const stored = actor.workspaceId === getActor().workspaceId ? getSignedInUser(store.getState()) : undefined;
  return stored ?? (await RestApi.getUserProfile({ actor })).data;
}

async function lookIn(conversationId: string, options: Options, isNote = false): Promise<Arrival[]> {
  const [user, { data }] = await Promise.all([
    findUser(options),
    RestApi.getTimeline({ id: conversationId, ...options }),
  ]);
  const entries = data.items.filter(({ timelineType }) => (timelineType === 'NOTE') === isNote);
  return entries.flatMap((entry) => {
    const arrival = toArrival(entry, user);
    return arrival ? { ...arrival, entry, conversationId } : [];
  });
}

/** A first message creates a conversation or joins an existing one: search all conversations of the contact. */
async function lookForBeginning({ contactId, conversationType }: Extract<Target, { type: 'FIRST' }>, options: Options) {
  const { data } = await RestApi.getUserConversations(contactId, options);
  const found = data.filter(({ type }) => !conversationType || type === conversationType);
  return (await Promise.all(found.map(({ id }) => lookIn(id, options)))).flat();
}

/** Loads the newest entries that the signed-in user has written to this target. */
export async function fetchArrivals(target: Target, actor = getActor()): Promise<Arrival[]> {
  const options: Options = { actor, cache: false };
  if (target.type === 'FIRST') return lookForBeginning(target, options);
  if ('conversationId' in target) return lookIn(target.conversationId, options, target.type === 'NOTE');
  const user = await findUser(options);
  const { data } =
    'threadId' in target
      ? await RestApi.teamchat.getThreadTimeline({ id: target.threadId, ...options })
      : await RestApi.teamchat.getChatTimeline({ id: target.chatId, ...options });
  return data.items.flatMap((item) => toChatArrival(item, user) ?? []);
}
