import { RestApi } from '@/core/api/RestApi';
import { uniqueById } from '@/core/helpers/uniqueById';
import { createAppThunk, type RootState } from '@/core/store/store';
import type { WorkspaceInbox } from '@/model/conversation';
import { CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE as PAGE_SIZE } from '@/model/pageSizes';
import { getOverlappingPage, type PageRequest } from '@/model/paging';
import { toCursor } from '../logic/toCursor';
import { toFlatFilters } from './filterSelectors';
import { getInboxHelperByStatus } from './selectors';
import type { InboxFilters } from './types';

export type ListLoad = {
  filters: InboxFilters;
  /** The further page to load. Without it, or with 0, all pages that the user has loaded are loaded again. */
  page?: number;
};

/** Counts pages, not rows: live events add rows, so each refresh would ask for more than the one before. */
const getPagedSize = (state: RootState, { status }: InboxFilters) =>
  ((getInboxHelperByStatus(state, status)?.page.current ?? 0) + 1) * PAGE_SIZE;

export const fetchConversations = createAppThunk(
  'inbox/fetchConversations',
  async ({ filters, page = 0 }: ListLoad, { getState, signal }) => {
    const ask = async (place: PageRequest) => {
      const request = { filters: toFlatFilters(filters), ...place, signal, cache: false } as const;
      return (await RestApi.getV2Conversations(request)).data;
    };
    if (page > 0) {
      const place = getOverlappingPage(page, PAGE_SIZE);
      const { items, page: found } = await ask(place);
      const end = (page + 1) * PAGE_SIZE - place.page * place.size;
      const hasMore = found.next !== null || items.length > end;
      return {
        items: items.slice(0, end),
        page: { current: page, next: hasMore ? page + 1 : null, previous: page - 1 },
      };
    }
    const askForAll = async (size: number) => {
      const { items, page: found } = await ask({ page: 0, size });
      return { items, page: toCursor(found, size) };
    };
    let size = getPagedSize(getState(), filters);
    let answer = await askForAll(size);
    // The user has loaded further pages meanwhile. This answer replaces the list, so without them their rows would
    // vanish.
    while (getPagedSize(getState(), filters) > size && answer.page.next !== null) {
      size = getPagedSize(getState(), filters);
      answer = await askForAll(size);
    }
    return answer;
  },
);

/** Loads the details of a channel. They are stored with the given conversation. */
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
