/*
 * Answers the POST with which a client asks to join a channel: it looks through the workspaces of
 * the account until one fits the channel, otherwise refuses with 403.
 */
import { findMembership } from '../data/people';
import type { Api } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Realtime } from './Realtime';

/** Decides who may join a channel: users their own channels, and members the presence channel of their workspace. */
export function channelRoutes(api: Api, realtime: Realtime): void {
  api.withoutWorkspace.post('/v5/pusher', ({ account, fields }) => {
    const channel = fields.text('channel_name');
    const socket = fields.text('socket_id');
    // `private-user-7` gives the kind `private-user` and the id `7`. Any other form leaves both
    // undefined, so no workspace matches and the request is refused.
    const [, kind, id] = /^(private-user|presence-lobby)-(.+)$/.exec(channel) ?? [];
    for (const workspace of api.world.workspaces.values()) {
      const member = findMembership(workspace, account);
      if (!member) continue;
      if (kind === 'private-user' && id === member.globalId) return realtime.authorize(socket, channel);
      if (kind === 'presence-lobby' && id === workspace.globalId)
        return realtime.authorize(socket, channel, { user_id: member.id, user_info: {} });
    }
    throw new Refusal(403, `${account.email} may not listen on "${channel}"`);
  });
}
