import { isLost } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { sleep } from '@/core/helpers/sleep';
import { getActor } from '@/core/session/Actor';
import { inTurn } from '@/core/store/inTurn';
import { type AppDispatch, createAppThunk } from '@/core/store/store';
import type { TimelineLoad } from '@/core/store/timelines';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import type { GroupMemberRef, TeamchatUser, V2Chat } from '@/model/teamChat';
import { getChatName } from '../logic/getChatName';
import { getChatTimeline } from './messageActions';

/** Page size for lists of chats and members, which are always loaded completely. */
const EVERYTHING = 9999;

/** In ms. Delays loading a list again: it is rarely urgent, since live events have updated most of it. */
const BEFORE_RELOAD = 1000;

/** `fallback` is the chat before the change. */
type Change<Data = unknown> = { id: string; fallback: V2Chat } & Data;

/** Creates a thunk whose change shows at once. If the platform refuses it, it is undone and an error names the chat. */
const createChange = <Argument extends Change, Result>(
  type: string,
  send: (argument: Argument, dispatch: AppDispatch) => Promise<Result>,
) =>
  createAppThunk(type, (argument: Argument, { dispatch }) =>
    orTellRefusal(
      () => getChatName(argument.fallback),
      () => inTurn([argument.id], () => send(argument, dispatch)),
    ),
  );

type MembersChange<Data> = Change<Data> & {
  /** True if the user is among the removed members. */
  isUserRemoved?: boolean;
};

/** Somebody who is or becomes a member of a group. */
export type GroupPerson = Pick<GroupMemberRef, 'id' | 'globalId'> & Partial<GroupMemberRef>;

/** Loads all groups and direct chats. `silent` shows no loading indicator. */
export const getOverviewChats = createAppThunk(
  'v2teamchat/getOverviewChats',
  async (_options: { silent?: boolean } | undefined, { getState, signal }) => {
    const { groups, directs } = getState().v2teamchat;
    // `isLoaded`: a notification or a live event may have loaded a single chat, which is not the list.
    if (groups?.isLoaded || directs?.isLoaded) await sleep(BEFORE_RELOAD);
    if (signal.aborted) throw new Error('Aborted');
    const [groupList, directList] = await Promise.all([
      RestApi.teamchat.getChats({ size: EVERYTHING, type: 'GROUP' }),
      RestApi.teamchat.getChats({ size: EVERYTHING, type: 'DIRECT' }),
    ]);
    void refreshUnread(getActor().workspaceId);
    return { groups: groupList.data, directs: directList.data };
  },
);

export const getDirects = createAppThunk(
  'v2teamchat/getDirects',
  async (_options: { silent?: boolean } | undefined) => {
    const { data } = await RestApi.teamchat.getChats({ size: EVERYTHING, type: 'DIRECT' });
    return data;
  },
);

export const getGroups = createAppThunk('v2teamchat/getGroups', async () => {
  const { data } = await RestApi.teamchat.getChats({ size: EVERYTHING, type: 'GROUP' });
  return data;
});

/** Loads one chat. Does nothing for an empty id. */
export const getChat = createAppThunk(
  'v2teamchat/getChat',
  async (id: string): Promise<V2Chat | undefined> => (id ? (await RestApi.teamchat.getChat(id)).data : undefined),
);

type Joining = {
  id: string;
  /** The signed-in user. */
  member: Partial<GroupPerson>;
  /** The group, if it is known. Otherwise it is in the list as soon as it has loaded. */
  fallback?: V2Chat;
};

export const joinGroup = createAppThunk('v2teamchat/joinGroup', async ({ id, member }: Joining, { dispatch }) => {
  if (!member.id) throw new Error('No member id');
  await RestApi.teamchat.addMembersToGroup({ id, data: { userIds: [member.id] } });
  void dispatch(getChat(id));
});

export const createDirect = createAppThunk('v2teamchat/createDirect', async ({ userId }: { userId: string }) => {
  const { data } = await RestApi.teamchat.createChat({ type: 'DIRECT', userId });
  return data;
});

export const archiveChat = createChange('v2teamchat/archiveChat', async ({ id, fallback }: Change) => {
  const actor = getActor();
  // An archived chat leaves the overview. Unread messages in it would keep the dot on the tab.
  if (fallback.lastMessage?.id)
    await RestApi.teamchat.readTeamchatMessage({ id: fallback.lastMessage.id }, { actor }).catch((failure) => {
      // Its author may just have deleted the message.
      if (!isLost(failure)) throw failure;
    });
  const { data } = await RestApi.teamchat.updateChatStatus({ id, data: { status: 'ARCHIVED' } }, { actor });
  return data;
});

export const deleteChat = createChange('v2teamchat/deleteChat', async ({ id }: Change) => {
  await RestApi.teamchat.deleteChat({ id });
});

export const updateGroup = createChange(
  'v2teamchat/updateGroup',
  async ({ id, data: changes }: Change<{ data: Pick<V2Chat, 'name' | 'description' | 'visibilityStatus'> }>) => {
    const { data } = await RestApi.teamchat.updateChat({ id, data: changes });
    return data;
  },
);

export const updateGroupOwner = createChange(
  'v2teamchat/updateGroupOwner',
  async ({ id, owner }: Change<{ owner: Pick<TeamchatUser, 'id'> & Partial<TeamchatUser> }>) => {
    const { data } = await RestApi.teamchat.updateChatOwner({ id, data: { userId: owner.id } });
    return data;
  },
);

export const updateNotificationPreferences = createChange(
  'v2teamchat/updateNotificationPreferences',
  async ({ id, data: changes }: Change<{ data: Pick<V2Chat, 'notificationStatus'> }>) => {
    const { data } = await RestApi.teamchat.updateChatNotificationsStatus({ id, data: changes });
    return data;
  },
);

export const getGroupMembers = createAppThunk(
  'v2teamchat/getGroupMembers',
  async ({ id }: { id: string }): Promise<GroupMemberRef[]> => {
    const { data } = await RestApi.teamchat.getChatMembers({ id, size: EVERYTHING });
    return data.items.flatMap(({ user }) =>
      user ? { id: user.id, globalId: user.globalId, isDeleted: user.isDeleted ?? false } : [],
    );
  },
);

const getIds = (people: readonly GroupPerson[] = []) => people.map(({ id }) => id);

/** Loads the item with which the chat tells who has joined or left. */
function reloadNewestPage(dispatch: AppDispatch, id: string) {
  void dispatch(getChatTimeline({ id, page: 0, keepPage: true }));
}

/** `members` are all members after the change. */
export const updateGroupMembers = createChange(
  'v2teamchat/updateGroupMembers',
  async ({ id, members, fallback, isUserRemoved }: MembersChange<{ members: GroupPerson[] }>, dispatch) => {
    const wanted = getIds(members);
    const former = getIds(fallback.members);
    const added = wanted.filter((one) => !former.includes(one));
    const removed = former.filter((one) => !wanted.includes(one));
    const requests = [
      added.length > 0 && RestApi.teamchat.addMembersToGroup({ id, data: { userIds: added } }),
      removed.length > 0 && RestApi.teamchat.removeMembersFromGroup({ id, data: { userIds: removed } }),
    ].filter((request) => request !== false);
    if (requests.length === 0) return;

    const refused = (await Promise.allSettled(requests)).find((answer) => answer.status === 'rejected');
    if (refused) {
      // One of the two requests may have worked: load who is in the group now.
      if (isUserRemoved) void dispatch(getGroups());
      else void dispatch(getGroupMembers({ id }));
      throw refused.reason;
    }
    if (!isUserRemoved) reloadNewestPage(dispatch, id);
  },
);

export const removeMembersFromGroup = createChange(
  'v2teamchat/removeMembersFromGroup',
  async ({ id, data }: MembersChange<{ data: { userIds: string[] } }>) => {
    await RestApi.teamchat.removeMembersFromGroup({ id, data });
  },
);

/** Loads all groups that the user can see, joined or not. */
export const searchForGroups = createAppThunk('v2teamchat/searchGroups', async () => {
  const { data } = await RestApi.teamchat.searchInGroups({ size: EVERYTHING });
  return data;
});

export const getThreads = createAppThunk(
  'v2teamchat/getThreads',
  async ({ page, size }: Omit<TimelineLoad, 'id'> | undefined = {}) => {
    const { data } = await RestApi.teamchat.getThreads({ page, size });
    return data;
  },
);

export const readAllThreadMessages = createAppThunk('v2teamchat/readAllThreadMessages', async () => {
  await RestApi.teamchat.readThreadsMessages();
});
