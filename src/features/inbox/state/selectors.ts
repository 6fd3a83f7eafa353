import { createSelector } from '@reduxjs/toolkit';
import { isSameList } from '@/core/helpers/isSameList';
import type { RootState } from '@/core/store/store';
import { sortMembers } from '@/core/store/team/sortMembers';
import type { ConversationStatusValue, ConversationTypeValue } from '@/model/conversation';
import { getShared } from '../logic/getShared';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { getAppliedFilters } from './filterSelectors';
import { isMultiSelection } from './selection';
import { conversations } from './tables';
import type { InboxConversation, InboxHelper } from './types';

// Selectors of one conversation. Other features use these, never the slice.

export const getInboxConversationById = (state: RootState, id: string): InboxConversation | undefined =>
  state.inbox.conversations.entities[id];

export const getIsFetchingConversationDetails = (state: RootState, id: string) =>
  getInboxConversationById(state, id)?.isLoading ?? false;

const getInboxConversationContact = (state: RootState, id: string) => getInboxConversationById(state, id)?.contact;

export const getIsConversationTemporary = (state: RootState, id: string) =>
  getInboxConversationById(state, id)?.temporary ?? false;

export const getConversationUnreadCount = (state: RootState, id: string) =>
  getInboxConversationById(state, id)?.unreadCount ?? 0;

export const getConversationStatus = (state: RootState, id: string): ConversationStatusValue =>
  getInboxConversationById(state, id)?.status ?? 'OPEN';

/** The conversation as the platform last told it, without the user's changes that are still being sent. */
export const getToldConversation = (state: RootState, id: string): InboxConversation | undefined =>
  conversations.getTold(state.inbox.conversations, id);

export const getConversationExpirationTime = (state: RootState, id: string) =>
  getInboxConversationById(state, id)?.openUntil ?? undefined;

const getType = (state: RootState, id: string): ConversationTypeValue =>
  getInboxConversationById(state, id)?.type ?? 'OTHER';
const getChannel = (state: RootState, id: string) => getInboxConversationById(state, id)?.messageChannelConfiguration;

// These return new objects: `createSelector` keeps the same one until a field of it changes.

export const getInboxConversationType = createSelector([getType], (type) => ({ type }));

export const getInboxConversationChannelConfigurationAndType = createSelector(
  [getChannel, getType],
  (messageChannelConfiguration, type) => ({ messageChannelConfiguration, type }),
);

export const getInboxConversationContactAndType = createSelector(
  [getInboxConversationContact, getType],
  (contact, type) => ({ contact, type }),
);

/** The contact, and what decides how a message reaches it. */
export const getConversationContactAndHelpers = createSelector(
  [
    getInboxConversationContact,
    getChannel,
    (state: RootState, id: string) => getInboxConversationById(state, id)?.email,
    (state: RootState, id: string) => getInboxConversationById(state, id)?.isNylasV2 ?? false,
    (state: RootState, id: string) => getInboxConversationById(state, id)?.contactHandleId,
  ],
  (contact, config, mail, isNylasV2, contactHandleId) => ({ contact, config, mail, isNylasV2, contactHandleId }),
);

// Selectors of several conversations, for the actions on a selection.

const keepingEqualLists = { memoizeOptions: { resultEqualityCheck: isSameList } };

/** One entry for each id; `undefined` for a conversation that is not loaded. */
export const getInboxConversationsByIds = createSelector(
  [(state: RootState) => state.inbox.conversations.entities, (_: RootState, ids: string[]) => ids],
  (entities, ids): (InboxConversation | undefined)[] => ids.map((id) => entities[id]),
  keepingEqualLists,
);

/** The members assigned to each of the conversations, the signed-in user first. */
export const getAssignedMembersToConversations = createSelector(
  [getInboxConversationsByIds],
  (conversations) =>
    sortMembers(getShared(conversations.map((one) => one?.assignedUsers ?? [])), { withSelfFirst: true }),
  keepingEqualLists,
);

/** The labels that each of the conversations has. */
export const getAssignedLabelsToConversations = createSelector(
  [getInboxConversationsByIds],
  (conversations) => getShared(conversations.map((one) => one?.labels ?? [])),
  keepingEqualLists,
);

const NO_INBOX = { id: '', name: '' };

/** The inbox that all the conversations share. If they share none, its id and name are empty. */
export const getConversationsInboxes = createSelector(
  [getInboxConversationsByIds],
  (conversations) => getShared(conversations.map((one) => (one?.inbox ? [one.inbox] : [])))[0] ?? NO_INBOX,
);

// Selectors of the lists.

/** The paging state of a status. `undefined` before its first load. */
export const getInboxHelperByStatus = (state: RootState, status: ConversationStatusValue): InboxHelper | undefined =>
  state.inbox.helpers.entities[status];

/** Whether the platform still has to answer a change of the user. Its lists can be older than the change until then. */
export const getIsChanging = ({ inbox }: RootState) => inbox.conversations.changes.some((one) => !one.isUnknownTo);

export const getIsTabBarVisible = (state: RootState) =>
  !isMultiSelection(state) && !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(getAppliedFilters(state).status);
