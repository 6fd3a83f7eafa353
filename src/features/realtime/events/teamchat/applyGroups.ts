/*
 * Turns live events about teamchat groups into store changes. Each function takes an event and
 * returns a change that reads the state when it is dispatched, so it compares the event with what
 * earlier ones have left there. The changes go both to the groups and to the search results, which
 * keep their own entries, and a deletion also removes the group's threads.
 */
import { announceReturn } from '@/core/helpers/useReturn';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { getChat } from '@/features/teamchat/state/chatActions';
import { addGroupMembers, addGroups, removeGroupMembers, removeGroups } from '@/features/teamchat/state/groups';
import { search } from '@/features/teamchat/state/search';
import { getChatSize } from '@/features/teamchat/state/selectChats';
import { getGroup } from '@/features/teamchat/state/selectGroups';
import { removeThreadsOfChat } from '@/features/teamchat/state/threads';
import type { EventTime, TeamchatUser, V2Chat } from '@/model/teamChat';
import type { LiveChange } from '../../liveQueue';
import { toNormalDate } from '../../logic/toNormalDate';

export type GroupUpdatedEvent = { chat: Omit<V2Chat, 'createdAt'> & { createdAt: EventTime } };
export type UsersJoinedEvent = { chatId: string; users: TeamchatUser[] };
export type UsersLeftEvent = { chatId: string; userIds: string[] };

export const applyGroupUpdate =
  ({ chat }: GroupUpdatedEvent): LiveChange =>
  (dispatch, getState) => {
    const changes = { ...chat, createdAt: toNormalDate(chat.createdAt) };
    // The user was removed from the group and belongs to it again. What was written in between is missing.
    if (!getGroup(getState(), chat.id) && getChatSize(getState(), chat.id) > 0) announceReturn();
    // This has to follow the check above: once the group is in the store, a return can no longer
    // be told from an ordinary update.
    dispatch(addGroups([changes]));
    dispatch(search.actions.updateGroups([{ id: changes.id, changes }]));
    void dispatch(getChat(changes.id));
  };

/** The group was deleted, or the user was removed from it. */
export const applyGroupDeletion =
  ({ chatId }: { chatId: string }): LiveChange =>
  (dispatch) => {
    dispatch(removeGroups([chatId]));
    dispatch(search.actions.removeGroups([chatId]));
    dispatch(removeThreadsOfChat(chatId));
  };

// A group found by a search has only a number of members, so an event that arrives twice must not change it twice.

export const applyUsersJoined =
  ({ chatId, users }: UsersJoinedEvent): LiveChange =>
  (dispatch, getState) => {
    // For a group that is not loaded the list is empty, so all users pass as newcomers and a
    // repeated event reaches the search results too.
    const members = getGroup(getState(), chatId)?.members ?? [];
    const newcomers = users.filter(({ id }) => !members.some((one) => one.id === id));
    if (newcomers.length === 0) return;
    const { id: userId } = getSignedInUserIds(getState());
    dispatch(addGroupMembers({ chatId, users: newcomers }));
    dispatch(search.actions.addMembers({ chatId, users: newcomers, userId }));
  };

export const applyUsersLeft =
  ({ chatId, userIds }: UsersLeftEvent): LiveChange =>
  (dispatch, getState) => {
    // Stays undefined for a group that is not loaded. An empty list instead would drop every id
    // below, and the search results would never learn who left.
    const members = getGroup(getState(), chatId)?.members;
    const gone = userIds.filter((id) => !members || members.some((one) => one.id === id));
    if (gone.length === 0) return;
    const { id: userId } = getSignedInUserIds(getState());
    dispatch(removeGroupMembers({ chatId, userIds: gone }));
    dispatch(search.actions.removeMembers({ chatId, userIds: gone, userId }));
  };
