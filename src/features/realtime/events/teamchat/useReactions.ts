import type { Channel } from 'pusher-js';
import { sleep } from '@/core/helpers/sleep';
import { useAppDispatch } from '@/core/store/store';
import { updateReaction } from '@/features/teamchat/state/chats';
import { updateReaction as updateReplyReaction } from '@/features/teamchat/state/thread';
import type { ReactionEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { logEvent } from '../logEvent';

export const reactionEventTypes = { reactionUpdated: 'v2:teamchat.reaction.updated' } as const;

const WAIT = 50;

export function useReactions({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  const dispatch = useAppDispatch();

  useEvent<ReactionEvent>(channel, reactionEventTypes.reactionUpdated, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      logEvent(enableLog, reactionEventTypes.reactionUpdated, event);
      send(event.parentId ? updateReplyReaction(event) : updateReaction(event));
    }),
  );
}
