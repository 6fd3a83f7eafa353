/*
 * Joins the slices of the team chat into one reducer, injects it into the app's store and
 * registers how unsure data are asked for again. All of this happens on import, as do the effects
 * on unread counts. Each `askAgain` call pairs a function that finds unsure entries in the state
 * with one that turns the changes into requests.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { askAgain } from '@/core/store/askAgain';
import { type RootState, root, store } from '@/core/store/store';
import { attachments, files } from './attachments';
import { getChat, searchForGroups } from './chatActions';
import { chats } from './chats';
import { directRecords, directs } from './directs';
import { groupRecords, groups } from './groups';
import { helpers } from './helpers';
import { getAttachments, getChatTimeline, getThreadTimeline } from './messageActions';
import { foundGroups, search } from './search';
import { thread } from './thread';
import { threads } from './threads';
import { timelines } from './timelines';
import './unreadEffects';

const reducer = combineReducers({
  directs: directs.reducer,
  groups: groups.reducer,
  search: search.reducer,
  chats: chats.reducer,
  helpers: helpers.reducer,
  attachments: attachments.reducer,
  thread: thread.reducer,
  threads: threads.reducer,
});

type TeamchatState = ReturnType<typeof reducer>;

/** Combines all slices of the team chat under one key of the store. */
export const v2teamchat = {
  reducerPath: 'v2teamchat' as const,
  reducer,
  injectInto: (parent: typeof root) => parent.inject(v2teamchat),
};

// Has to run before `getTeamchat` is used, which reads the injected key.
v2teamchat.injectInto(root);

/**
 * Adds the key to the store's type by declaration merging, so that `RootState` knows it without
 * the store importing this feature.
 */
declare module '@/core/store/store' {
  interface FeatureSlices {
    v2teamchat: TeamchatState;
  }
}

export const getTeamchat = (state: RootState): TeamchatState => state.v2teamchat;

// Several changes can name the same chat, so the ids pass through a `Set`: `[a, b]` and `[b]` lead
// to two requests, not three.
askAgain(
  (state) => {
    const { groups, directs } = getTeamchat(state);
    return [...groupRecords.getUnsure(groups.groups), ...directRecords.getUnsure(directs.directs)];
  },
  (changes) => [...new Set(changes.flatMap(({ ids }) => ids))].map((id) => getChat(id)),
);

// The search is repeated as a whole, so one request is enough for any number of changes.
askAgain(
  (state) => foundGroups.getUnsure(getTeamchat(state).search.groups),
  () => [searchForGroups()],
);

askAgain(
  (state) => {
    const { chats, thread } = getTeamchat(state);
    return [chats, thread].flatMap(timelines.getTables).flatMap(timelines.getUnsure);
  },
  (changes) => {
    // This function receives only the changes, so it reads the state anew to find the pages that
    // contain them.
    const { chats, thread } = getTeamchat(store.getState());
    return [
      ...timelines.getPagesOf(chats, changes).map((page) => getChatTimeline(page)),
      ...timelines.getPagesOf(thread, changes).map((page) => getThreadTimeline(page)),
    ];
  },
);

askAgain(
  (state) => files.getTables(getTeamchat(state).attachments).flatMap(files.getUnsure),
  (changes) => files.getPagesOf(getTeamchat(store.getState()).attachments, changes).map((page) => getAttachments(page)),
);
