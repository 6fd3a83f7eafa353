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
import { createRecords, type Records } from '../store/records';
import { type createAppThunk, root } from '../store/store';
import { fetchUnread } from './fetchUnread';

/** `newest`: when the newest message was sent of those that were told live. */
type Conversation = UnreadConversation & { newest?: string };

// Events can come in another order than they were sent.
export const conversations = createRecords<Conversation>({
  merge: (known, news) => (known.newest && news.newest && news.newest < known.newest ? known : { ...known, ...news }),
});

export const getPlaceId = (entry: UnreadChatEntry) => (entry.type === 'THREAD' ? entry.threadId : entry.chatId);
export const chats = createRecords<UnreadChatEntry>({ selectId: getPlaceId });

export type WorkspaceUnread = {
  conversations: Records<Conversation>;
  /** By direct, group or thread. */
  chats: Records<UnreadChatEntry>;
  /** The team chat's last items, for an event can come twice, and a deletion before what it deletes. */
  heard: string[];
};
export type UnreadState = Record<string, WorkspaceUnread | undefined>;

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

const KEPT = 200;

/** Whether the item is news. */
function hear(workspace: WorkspaceUnread, itemId: string) {
  if (workspace.heard.includes(itemId)) return false;
  workspace.heard = [...workspace.heard, itemId].slice(-KEPT);
  return true;
}

/** The platform lists only what is unread: whatever it leaves out is read. */
function answer<Row extends object>(
  records: ReturnType<typeof createRecords<Row>>,
  table: Records<Row>,
  requestId: string,
  rows: readonly Row[],
  getId: (row: Row) => string,
) {
  const unread = new Set(rows.map(getId));
  for (const id of new Set([...records.read(table).ids, ...Object.keys(table.told)]))
    if (!unread.has(id) && !records.isNews(table, requestId, id)) records.remove(table, id);
  records.answer(table, requestId, rows);
}

/** What shows stays; what is under way is answered to nobody any more. */
const settle = <Row extends object>({ ids, entities }: Records<Row>): Records<Row> => ({
  ids,
  entities,
  told: {},
  changes: [],
  loads: [],
});

/** In each of them, the platform counts other conversations as read. */
const isWaiting = (status: UnreadConversation['status']) => status === 'OPEN' || status === 'SNOOZED';

/** A direct, a group or a thread. */
type Place = { type: 'DIRECT' | 'GROUP'; chatId: string } | { type: 'THREAD'; threadId: string };

type In<Payload> = PayloadAction<{ workspaceId: string } & Payload>;

/**
 * What is unread in each workspace of the person: every number and every dot is a view of it. Live events tell it what is
 * new, `teachConversations` and `teachChats` what the person does, and `refreshUnread` asks the platform.
 */
const slice = createSlice({
  name: 'unread',
  initialState,
  reducers: {
    /** A customer has written. */
    hearMessage: (state, { payload: { workspaceId, conversation } }: In<{ conversation: Conversation }>) =>
      conversations.add(provide(state, workspaceId).conversations, conversation),

    /** Something else about a conversation, which may have nothing unread. */
    hearConversation: (
      state,
      { payload: { workspaceId, id, ...facts } }: In<{ id: string } & Partial<UnreadConversation>>,
    ) => {
      const table = provide(state, workspaceId).conversations;
      if (facts.status && !isWaiting(facts.status)) conversations.remove(table, id);
      else conversations.tell(table, id, facts);
    },

    /** A colleague has written. `place`: where. */
    hearItem: (state, { payload: { workspaceId, itemId, place } }: In<{ itemId: string; place: Place }>) => {
      const workspace = provide(state, workspaceId);
      if (!hear(workspace, itemId)) return;
      const entry = { unreadMessageCount: 0, ...place };
      const known = chats.getTold(workspace.chats, getPlaceId(entry))?.unreadMessageCount ?? 0;
      chats.add(workspace.chats, { ...entry, unreadMessageCount: known + 1 });
    },

    /** How much of it was unread only the platform knows. */
    hearDeletion: (state, { payload: { workspaceId, itemId } }: In<{ itemId: string }>) => {
      hear(provide(state, workspaceId), itemId);
    },

    /** The chat is gone, or the person has left it. */
    hearChatEnd: (state, { payload: { workspaceId, chatId } }: In<{ chatId: string }>) =>
      chats.remove(provide(state, workspaceId).chats, chatId),
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchUnread.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
        const workspace = provide(state, arg);
        answer(conversations, workspace.conversations, requestId, payload.conversations, ({ id }) => id);
        answer(chats, workspace.chats, requestId, payload.chats, getPlaceId);
      })
      .addCase(reset.fulfilled, (state) => {
        for (const workspace of Object.values(state))
          if (workspace)
            Object.assign(workspace, {
              conversations: settle(workspace.conversations),
              chats: settle(workspace.chats),
            });
      });
    conversations.addLoad(builder, fetchUnread, (state, id) => provide(state, id).conversations);
    chats.addLoad(builder, fetchUnread, (state, id) => provide(state, id).chats);
  },
});

export const { hearMessage, hearConversation, hearItem, hearDeletion, hearChatEnd } = slice.actions;

type Builder = ActionReducerMapBuilder<UnreadState>;
type Thunk<Result, Argument> = ReturnType<typeof createAppThunk<Result, Argument>>;
/** What something that a person does makes of the places that it concerns. Null: they are read. */
type Effect<Row extends object, Argument> = {
  getIds: (argument: Argument, known: Pick<Records<Row>, 'ids' | 'entities'>) => string[];
  apply: (row: Row, argument: Argument) => Partial<Row> | null;
};

const lessons: ((builder: Builder) => void)[] = [];
let reduceChanges = createReducer(initialState, () => {});

function learn(lesson: (builder: Builder) => void) {
  lessons.push(lesson);
  reduceChanges = createReducer(initialState, (builder) => {
    for (const one of lessons) one(builder);
  });
}

// A person acts in the workspace that is open. What they did before a change of it is settled by then.
const getHere = (state: Draft<UnreadState>) => state[getActor().workspaceId];

/** Features say what their actions do to unread conversations. It shows at once, and no more if it is refused. */
export const teachConversations = <Result, Argument>(
  thunk: Thunk<Result, Argument>,
  effect: Effect<UnreadConversation, Argument>,
) => learn((builder) => conversations.addChange(builder, thunk, (state) => getHere(state)?.conversations, effect));

/** The same for directs, groups and threads. */
export const teachChats = <Result, Argument>(
  thunk: Thunk<Result, Argument>,
  effect: Effect<UnreadChatEntry, Argument>,
) => learn((builder) => chats.addChange(builder, thunk, (state) => getHere(state)?.chats, effect));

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
