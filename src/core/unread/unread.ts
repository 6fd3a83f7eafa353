import {
  type ActionReducerMapBuilder,
  createReducer,
  createSlice,
  type Draft,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { UnreadConversation } from '@/model/conversation';
import type { UnreadChatEntry } from '@/model/teamChat';
import { getActor } from '../session/Actor';
import { reset } from '../store/lifecycle';
import { answerAll } from '../store/lists';
import { createRecords } from '../store/records';
import type { Records } from '../store/recordTable';
import { type createAppThunk, root } from '../store/store';
import { fetchUnreadChats, fetchUnreadConversations } from './fetchUnread';

/** `newest`: the time of the newest message that arrived as a live event. */
type CountedConversation = UnreadConversation & { newest?: string };

// Live events can arrive in another order than they were sent, so ignore one that is older than what is known.
export const conversations = createRecords<CountedConversation>({
  merge: (known, news) => (known.newest && news.newest && news.newest < known.newest ? known : { ...known, ...news }),
});

const getPlaceId = (entry: UnreadChatEntry) => (entry.type === 'THREAD' ? entry.threadId : entry.chatId);
export const chats = createRecords<UnreadChatEntry>({ selectId: getPlaceId });

type WorkspaceUnread = {
  conversations: Records<CountedConversation>;
  /** Keyed by the id of a direct chat, a group or a thread. */
  chats: Records<UnreadChatEntry>;
  /**
   * Ids of the latest team-chat items. An event can arrive twice, and a deletion can arrive before the item that it
   * deletes. Neither may be counted.
   */
  heard: string[];
};
type UnreadState = Record<string, WorkspaceUnread | undefined>;

const initialState: UnreadState = {};

export const getNothing = (): WorkspaceUnread => ({
  conversations: conversations.getInitialState(),
  chats: chats.getInitialState(),
  heard: [],
});

function provide(state: Draft<UnreadState>, workspaceId: string): WorkspaceUnread {
  state[workspaceId] ??= getNothing();
  return state[workspaceId];
}

/** How many ids `heard` keeps. A second copy or a deletion arrives soon after its item. */
const KEPT = 200;

/** Stores the item's id. Returns false if it was already known. */
function rememberItem(workspace: WorkspaceUnread, itemId: string) {
  if (workspace.heard.includes(itemId)) return false;
  workspace.heard = [...workspace.heard, itemId].slice(-KEPT);
  return true;
}

/**
 * Keeps what is shown, but forgets running requests: after a change of the workspace their answers no longer reach the
 * store.
 */
const settle = <Row extends object>({ ids, entities }: Records<Row>): Records<Row> => ({
  ids,
  entities,
  told: {},
  changes: [],
  loads: [],
});

/** Conversations with any other status count as read on the platform. */
const isWaiting = (status: UnreadConversation['status']) => status === 'OPEN' || status === 'SNOOZED';

/** A direct chat, a group or a thread. */
type Place = { type: 'DIRECT' | 'GROUP'; chatId: string } | { type: 'THREAD'; threadId: string };

type In<Payload> = PayloadAction<{ workspaceId: string } & Payload>;

/**
 * What is unread in each of the user's workspaces. All unread numbers and dots in the app are computed from this slice.
 * It changes with live events, with the user's own actions (see `addConversationEffect` and `addChatEffect`) and with
 * the platform's answers (see `refreshUnread`).
 */
const slice = createSlice({
  name: 'unread',
  initialState,
  reducers: {
    hearMessage: (state, { payload: { workspaceId, conversation } }: In<{ conversation: CountedConversation }>) =>
      conversations.add(provide(state, workspaceId).conversations, conversation),

    /** Nothing in the conversation was unread at this time: the user or a colleague has read it, on any device. */
    hearReading: (state, { payload: { workspaceId, id, at } }: In<{ id: string; at: string }>) => {
      const table = provide(state, workspaceId).conversations;
      const { newest = at } = conversations.getTold(table, id) ?? {};
      if (newest <= at) conversations.remove(table, id);
    },

    /** Another change of a conversation, which may have nothing unread. */
    hearConversation: (
      state,
      { payload: { workspaceId, id, ...facts } }: In<{ id: string } & Partial<UnreadConversation>>,
    ) => {
      const table = provide(state, workspaceId).conversations;
      if (facts.status && !isWaiting(facts.status)) conversations.remove(table, id);
      else conversations.tell(table, id, facts);
    },

    /** A colleague has written in the team chat, at `place`. */
    hearItem: (state, { payload: { workspaceId, itemId, place } }: In<{ itemId: string; place: Place }>) => {
      const workspace = provide(state, workspaceId);
      if (!rememberItem(workspace, itemId)) return;
      const entry = { unreadMessageCount: 0, ...place };
      const known = chats.getTold(workspace.chats, getPlaceId(entry))?.unreadMessageCount ?? 0;
      chats.add(workspace.chats, { ...entry, unreadMessageCount: known + 1 });
    },

    /** An item was deleted. The count stays, because only the platform knows whether the item was unread. */
    hearDeletion: (state, { payload: { workspaceId, itemId } }: In<{ itemId: string }>) => {
      rememberItem(provide(state, workspaceId), itemId);
    },

    /** The chat was deleted, or the user has left it. */
    hearChatEnd: (state, { payload: { workspaceId, chatId } }: In<{ chatId: string }>) =>
      chats.remove(provide(state, workspaceId).chats, chatId),
  },
  extraReducers: (builder) => {
    // The answers have only what is unread, so everything else is read.
    builder
      .addCase(fetchUnreadConversations.fulfilled, (state, { payload: items, meta: { arg, requestId } }) =>
        answerAll(conversations, provide(state, arg).conversations, requestId, { items }),
      )
      .addCase(fetchUnreadChats.fulfilled, (state, { payload, meta: { arg, requestId } }) =>
        answerAll(chats, provide(state, arg).chats, requestId, { items: payload.chats }),
      )
      .addCase(reset.fulfilled, (state) => {
        for (const workspace of Object.values(state))
          if (workspace)
            Object.assign(workspace, {
              conversations: settle(workspace.conversations),
              chats: settle(workspace.chats),
            });
      });
    conversations.addLoad(builder, fetchUnreadConversations, (state, id) => provide(state, id).conversations);
    chats.addLoad(builder, fetchUnreadChats, (state, id) => provide(state, id).chats);
  },
});

export const { hearMessage, hearReading, hearConversation, hearItem, hearDeletion, hearChatEnd } = slice.actions;

type Builder = ActionReducerMapBuilder<UnreadState>;
type Thunk<Result, Argument> = ReturnType<typeof createAppThunk<Result, Argument>>;
/**
 * How an action of the user changes the unread entries of certain places. `apply` returns null if they are now read.
 */
type Effect<Row extends object, Argument> = {
  getIds: (argument: Argument, known: Pick<Records<Row>, 'ids' | 'entities'>) => string[];
  apply: (row: Row, argument: Argument) => Partial<Row> | null;
};

const effects: ((builder: Builder) => void)[] = [];
let reduceChanges = createReducer(initialState, () => {});

function addEffect(register: (builder: Builder) => void) {
  effects.push(register);
  reduceChanges = createReducer(initialState, (builder) => {
    for (const one of effects) one(builder);
  });
}

// Actions concern the open workspace. Those from before a change of the workspace have already ended here.
const getHere = (state: Draft<UnreadState>) => state[getActor().workspaceId];

/**
 * Registers how a thunk changes unread conversations. The change shows at once and disappears if the platform refuses
 * it.
 */
export const addConversationEffect = <Result, Argument>(
  thunk: Thunk<Result, Argument>,
  effect: Effect<UnreadConversation, Argument>,
) => addEffect((builder) => conversations.addChange(builder, thunk, (state) => getHere(state)?.conversations, effect));

/** The same for direct chats, groups and threads. */
export const addChatEffect = <Result, Argument>(
  thunk: Thunk<Result, Argument>,
  effect: Effect<UnreadChatEntry, Argument>,
) => addEffect((builder) => chats.addChange(builder, thunk, (state) => getHere(state)?.chats, effect));

export const unread = {
  reducerPath: 'unread' as const,
  reducer: (state: UnreadState | undefined, action: UnknownAction) =>
    reduceChanges(slice.reducer(state, action), action),
  injectInto: (store: typeof root) => store.inject(unread),
};

unread.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    unread: UnreadState;
  }
}
