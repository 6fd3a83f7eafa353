/*
 * Serves the routes for group chats: searching, editing, handing over, deleting, and listing or
 * changing their members. Each writing route looks up the group first, then builds a change with a
 * function from teamChatChanges and passes it to `announce`. The two membership routes call
 * `readUserIds` before `findGroupForMembers`, because the permission depends on whether the
 * resolved ids name only the caller. Both lists and the search share the word filter and a page
 * size of 15.
 */
import { announce } from '../data/changes/Change';
import { addToGroup, changeGroup, deleteGroup, removeFromGroup } from '../data/changes/teamChatChanges';
import { toChat, toTeamchatUser } from '../data/teamChat';
import type { ChatRecord } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { findMember } from './find';
import { findAnyChat, findChangeableGroup, findChat, mayChangeGroup } from './findChat';
import { toWordFilter } from './toWordFilter';

/** Users may join and leave a group by themselves, but not join a closed one. */
function findGroupForMembers(call: Call, memberIds: string[], isJoining: boolean): ChatRecord {
  const chat = findAnyChat(call, call.params.id);
  if (chat.type !== 'GROUP') throw new Refusal(400, `The members of direct chat "${chat.id}" never change`);
  // `every` is true for an empty list, so a request that names nobody would count as acting for
  // oneself. `readUserIds` refuses that case beforehand. Naming yourself and one colleague makes
  // this false.
  const isSelf = memberIds.every((id) => id === call.member.id);
  const isFree = isSelf && (!isJoining || chat.visibilityStatus === 'PUBLIC');
  // Members who pass `mayChangeGroup` skip the limits above: they can add or remove others and can
  // also enter a closed group.
  if (!isFree && !mayChangeGroup(call.member, chat))
    throw new Refusal(403, `You may not change who belongs to "${chat.name}"`);
  return chat;
}

function readUserIds(call: Call): string[] {
  const ids = call.fields.texts('userIds').map((id) => findMember(call, id).id);
  if (ids.length === 0) throw new Refusal(400, 'body "userIds": nobody was named');
  return ids;
}

export const teamChatGroups: Endpoints = (api) => {
  api.get('/teamchat/v1/chats/search', ({ workspace, member, query }) => {
    const isWithoutOwn = query.flag('excludeUserGroups');
    const matches = toWordFilter(query.text('q'));
    const found = [...workspace.chats.values()].flatMap((chat) => {
      const isUserInMembers = chat.memberIds.includes(member.id);
      // Members see their group whatever its visibility, unless the flag hides it; others see only
      // public groups. With `excludeUserGroups`, a closed group is therefore found by nobody.
      const isVisible = chat.type === 'GROUP' && (isUserInMembers ? !isWithoutOwn : chat.visibilityStatus === 'PUBLIC');
      if (!isVisible || !matches(chat.name ?? '')) return [];
      return [{ ...toChat(workspace, chat, member.id), isUserInMembers, membersCount: chat.memberIds.length }];
    });
    return paged(found, query, 15);
  });

  api.put('/teamchat/v1/chats/:id', (call) => {
    const { workspace, member, fields } = call;
    const chat = findChangeableGroup(call, call.params.id);
    const name = fields.text('name').trim();
    if (!name) throw new Refusal(409, 'A group needs a name');
    const description = fields.textOrNull('description');
    const visibilityStatus = fields.oneOf('visibilityStatus', ['PUBLIC', 'CLOSED']);
    // All fields have been read by now, so a refused name or visibility leaves the group as it
    // was.
    announce(api, workspace, changeGroup(workspace, chat, { name, description, visibilityStatus }));
    return toChat(workspace, chat, member.id);
  });

  api.put('/teamchat/v1/chats/:id/owner', (call) => {
    const { workspace, member, fields } = call;
    const chat = findChangeableGroup(call, call.params.id);
    const { id: ownerId } = findMember(call, fields.text('userId'));
    if (!chat.memberIds.includes(ownerId)) throw new Refusal(409, 'Only a member can become the owner');
    announce(api, workspace, changeGroup(workspace, chat, { ownerId }));
    return toChat(workspace, chat, member.id);
  });

  api.delete('/teamchat/v1/chats/:id', (call) => {
    announce(api, call.workspace, deleteGroup(call.workspace, findChangeableGroup(call, call.params.id)));
    return undefined;
  });

  api.get('/teamchat/v1/chats/:id/members', (call) => {
    const { workspace, query } = call;
    const matches = toWordFilter(query.text('q'));
    // First and last name are joined before the filter runs, so the search "lee ann" finds Ann
    // Lee: each word may match in either name, in any order.
    const members = findChat(call, call.params.id)
      .memberIds.map((id) => toTeamchatUser(workspace, id))
      .filter(({ firstName, lastName }) => matches(`${firstName} ${lastName}`));
    return paged(
      members.map((user) => ({ user })),
      query,
      15,
    );
  });

  api.post('/teamchat/v1/chats/:id/members', (call) => {
    const ids = readUserIds(call);
    const chat = findGroupForMembers(call, ids, true);
    announce(api, call.workspace, addToGroup(api.world, call.workspace, chat, ids, call.member));
    return undefined;
  });

  api.delete('/teamchat/v1/chats/:id/members', (call) => {
    const ids = readUserIds(call);
    const chat = findGroupForMembers(call, ids, false);
    announce(api, call.workspace, removeFromGroup(api.world, call.workspace, chat, ids, call.member));
    return undefined;
  });
};
