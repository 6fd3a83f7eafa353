/*
 * Helps a member to begin a conversation in two steps. The first endpoint finds contacts by name
 * or address and returns their handles; the second takes the id of one handle and returns the
 * inboxes and channels that can write to it. Both look at the existing conversations of a handle,
 * the first to suggest a kind of channel and the second to point to a conversation that is already
 * there.
 */
import type { ContactHandle, ContactHandleSearchResult, ReachableInbox } from '../../src/model/contact';
import { getNameOrAddress, toAddress } from '../data/contacts';
import { canBeginWith } from '../data/toHandleType';
import type { WorkspaceData } from '../data/world';
import type { Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { findHandle } from './find';
import { toWordFilter } from './toWordFilter';

const getConversationsOn = (workspace: WorkspaceData, handle: ContactHandle) =>
  [...workspace.conversations.values()].filter((record) => record.contactHandleId === handle.id);

/** Offers SMS for phone numbers that have only used SMS, and WhatsApp for all others. */
function toChannelKind(
  workspace: WorkspaceData,
  handle: ContactHandle,
): ContactHandleSearchResult['handles'][number]['type'] {
  if (handle.type === 'MAIL') return 'MAIL';
  const used = getConversationsOn(workspace, handle);
  // `every` is true for an empty list, so without the check of the length a number without
  // conversations would get SMS. One WhatsApp conversation among several by SMS is enough for
  // WHATS_APP.
  return used.length > 0 && used.every((record) => record.type === 'SMS') ? 'SMS' : 'WHATS_APP';
}

/** Finds recipients and channels for a new conversation. */
export const contactSearch: Endpoints = (api) => {
  api.get('/v2/contacts/contact-handles', ({ workspace, query }) => {
    const matches = toWordFilter(query.text('q'));
    const found = [...workspace.contacts.values()].flatMap((contact) => {
      const displayName = getNameOrAddress(contact);
      const reachable = contact.handles.filter(({ type }) => type === 'PHONE' || type === 'MAIL');
      // If the name matches, all reachable handles are offered, otherwise only those whose own
      // address matches.
      const handles = matches(displayName) ? reachable : reachable.filter((handle) => matches(toAddress(handle)));
      return handles.length > 0 ? [{ contact: { id: contact.id, displayName }, handles }] : [];
    });
    // Pages count contacts, not handles, so the handles of a contact are never split between two
    // pages.
    const { items, page } = paged(found, query, 50);
    return {
      items: items.map(({ contact, handles }) => ({
        contact,
        handles: handles.map((handle) => ({
          id: handle.id,
          displayName: toAddress(handle),
          existingConversation: handle.hasConversation,
          type: toChannelKind(workspace, handle),
        })),
      })),
      page,
    };
  });

  api.get('/v1/contacts/entrypoints', (call): ReachableInbox[] => {
    const { workspace, member, query } = call;
    const { handle } = findHandle(call, query.needed('contactHandleId'));
    const conversations = getConversationsOn(workspace, handle);
    return [...workspace.inboxes.values()].flatMap(({ id, name }) => {
      // The conversation type decides whether a handle fits: a phone number fits both WHATS_APP
      // and SMS. Clients receive the more specific configuration type, such as NYLAS_MAIL.
      const channels = [...workspace.channels.values()]
        .filter((channel) => channel.inboxId === id && canBeginWith(handle, channel.type))
        .map((channel) => ({
          id: channel.id,
          name: channel.name,
          type: channel.channelConfigurationType,
          // Also one that the member may not see: except for mails, a contact has only one conversation on a channel.
          existingConversationId: conversations.find((record) => record.channelId === channel.id)?.id ?? null,
        }));
      // Inboxes outside the member's access are marked, not hidden. Only those without a fitting
      // channel are left out.
      return channels.length > 0 ? [{ id, name, userHasAccess: member.inboxIds.includes(id), channels }] : [];
    });
  });
};
