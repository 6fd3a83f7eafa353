/*
 * Brings reaction events into the store, where messages of a chat and replies of a thread have
 * separate state.
 */
import { Logger } from '@/core/helpers/Logger';
import { updateReaction } from '@/features/teamchat/state/chats';
import { updateReaction as updateReplyReaction } from '@/features/teamchat/state/thread';
import type { ReactionEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import type { ListenerProps } from '../types';

const reactionEventTypes = { reactionUpdated: 'v2:teamchat.reaction.updated' } as const;

/** Listens to reactions to messages and replies. */
export function useReactions({ channel }: ListenerProps) {
  useEvent<ReactionEvent>(channel, reactionEventTypes.reactionUpdated, (event) => {
    Logger.info('PUSHER', reactionEventTypes.reactionUpdated, event);
    // An event with a `parentId` is about a reply and goes to the thread's state only. `void`
    // drops the result of the dispatch, as a `LiveChange` returns nothing.
    applyLive((dispatch) => void dispatch(event.parentId ? updateReplyReaction(event) : updateReaction(event)));
  });
}
