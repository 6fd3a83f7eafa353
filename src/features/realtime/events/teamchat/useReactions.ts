import type { Channel } from 'pusher-js';
import { updateReaction } from '@/features/teamchat/state/chats';
import { updateReaction as updateReplyReaction } from '@/features/teamchat/state/thread';
import type { ReactionEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import { logEvent } from '../logEvent';

const reactionEventTypes = { reactionUpdated: 'v2:teamchat.reaction.updated' } as const;

export function useReactions({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  useEvent<ReactionEvent>(channel, reactionEventTypes.reactionUpdated, (event) => {
    logEvent(enableLog, reactionEventTypes.reactionUpdated, event);
    applyLive((dispatch) => void dispatch(event.parentId ? updateReplyReaction(event) : updateReaction(event)));
  });
}
