import { combineReducers } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';
import { attachments } from './attachments';
import { chats } from './chats';
import { directs } from './directs';
import { groups } from './groups';
import { helpers } from './helpers';
import { search } from './search';
import { thread } from './thread';
import { threads } from './threads';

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

export type TeamchatState = ReturnType<typeof reducer>;

/** The team chat's branch of the store. */
export const v2teamchat = {
  reducerPath: 'v2teamchat' as const,
  reducer,
  injectInto: (store: typeof root) => store.inject(v2teamchat),
};

v2teamchat.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    v2teamchat: TeamchatState;
  }
}

export const getTeamchat = (state: RootState): TeamchatState => state.v2teamchat;
