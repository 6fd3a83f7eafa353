/*
 * Answers which inboxes, channels and labels the workspace has, as the signed-in member sees them.
 * Inboxes without access stay in the list with a flag, whereas such channels are left out.
 */
import type { WorkspaceInbox } from '../../src/model/conversation';
import { canBeginWith } from '../data/toHandleType';
import type { Endpoints } from '../server/api';
import { findChannel, findContact } from './find';

export const inboxes: Endpoints = (api) => {
  api.get('/v5/inboxes', ({ workspace, member }) =>
    [...workspace.inboxes.values()].map(
      ({ id, name, mutedBy }): WorkspaceInbox => ({
        id,
        name,
        accessAllowed: member.inboxIds.includes(id),
        notificationsEnabled: !mutedBy.has(member.id),
      }),
    ),
  );

  // Only those on which the member can write.
  api.get('/v1/message-channels', (call) => {
    const inboxIds = call.query.list('inboxIds');
    const contactId = call.query.text('contactId');
    // Null means that no contact was named, so handles do not restrict the channels. A contact
    // without handles gives an empty array, which is truthy, so no channel fits.
    const handles = contactId ? findContact(call, contactId).handles : null;
    return [...call.workspace.channels.values()].filter(
      (channel) =>
        call.member.inboxIds.includes(channel.inboxId) &&
        (inboxIds.length === 0 || inboxIds.includes(channel.inboxId)) &&
        (!handles || handles.some((handle) => canBeginWith(handle, channel.type))),
    );
  });

  api.get('/v1/message-channels/:id', (call) => findChannel(call, call.params.id));

  api.get('/v1/conversation-label-nodes', ({ workspace }) => [...workspace.labels.values()]);
};
