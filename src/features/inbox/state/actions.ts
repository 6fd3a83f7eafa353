import { RestApi } from '@/core/api/RestApi';
import { uniqueById } from '@/core/helpers/uniqueById';
import { createAppThunk } from '@/core/store/store';
import type { WorkspaceInbox } from '@/model/conversation';
import type { FlatFilters } from '@/model/filters';
import { CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE as PAGE_SIZE } from '@/model/pageSizes';
import { toCursor } from '../logic/toCursor';
import { eraser, FETCH_CONVERSATIONS_NAME } from './eraser';
import { getFlatFilters } from './filterSelectors';
import { selectFilteredConversations } from './selectFilteredConversations';

export type ListLoad = {
  filters?: FlatFilters;
  page?: number;
  /** By default a page, with `refresh` as many pages as are shown. */
  size?: number;
  /** Otherwise the list is emptied first. */
  keepData?: boolean;
  /** The list goes on from where it was. */
  keepPage?: boolean;
  /** Brings what is shown up to date: rows that the answer lacks leave the list. */
  refresh?: boolean;
};

export const fetchConversations = createAppThunk(
  FETCH_CONVERSATIONS_NAME,
  async ({ page = 0, refresh = false, ...argument }: ListLoad, { getState, signal }) => {
    const { filters = getFlatFilters(getState()) } = argument;
    const shown = refresh ? selectFilteredConversations(getState(), filters.status ?? 'OPEN') : [];
    const size = argument.size ?? Math.max(1, Math.ceil(shown.length / PAGE_SIZE)) * PAGE_SIZE;
    const list = eraser[FETCH_CONVERSATIONS_NAME];
    const cache = list.shouldErase ? false : { ttl: 4000 };
    // Taken back before the answer comes: a change made meanwhile concerns the next load.
    list.erase(false);

    const { data } = await RestApi.getV2Conversations({ filters, page, size, signal, cache });
    const order = data.items.map(({ id }) => id);
    const answered = new Set(order);
    return {
      conversations: data.items,
      page: toCursor(data.page, size),
      order,
      /** Ids of rows that were shown when the load began and no longer belong to the list. */
      gone: shown.flatMap(({ id, temporary }) => (temporary || answered.has(id) ? [] : [id])),
    };
  },
);

export const getMessageChannel = createAppThunk(
  'inbox/getMessageChannel',
  async ({ id }: { id: string; conversationId: string }) => {
    const { data } = await RestApi.getMessageChannel({ id });
    return data;
  },
);

export const getConversationDetails = createAppThunk(
  'conversation/getConversationDetails',
  async (conversationId: string, { dispatch, signal }) => {
    const { data } = await RestApi.getMessageAdditionalData(conversationId, { signal });
    const channelId = data.messageChannelConfiguration?.id;
    if (channelId) dispatch(getMessageChannel({ id: channelId, conversationId }));
    return data;
  },
);

export const fetchInboxes = createAppThunk<WorkspaceInbox[]>('inboxes/getInboxes', async (_, { signal }) => {
  const { data } = await RestApi.getInboxes({ signal });
  return uniqueById(data);
});

/** For the counters of the drawer, which keep what they know when it fails. */
export const getUnreadConversations = createAppThunk('inbox/getUnreadConversations', async () => {
  const { data } = await RestApi.getUnread();
  return data || [];
});
