import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { end } from '@/core/store/loading';
import type { ReactionEvent, TeamchatTimelineItem } from '@/model/teamChat';
import { toTeamchatUser } from '../logic/unsentItem';
import {
  addReaction,
  deleteMessage,
  editTeamchatMessage,
  type getChatTimeline,
  removeReaction,
} from './messageActions';
import {
  applyAnswer,
  beginChange,
  beginLoad,
  endChange,
  type ItemAdapter,
  markChanged,
  provideTimeline,
  removeItems,
  stepOfChange,
  type TeamchatTimeline,
  type Timelines,
} from './timelines';

// What chats and threads have in common. The actions name the timeline that holds the item: a chat or a thread.

type Builder = ActionReducerMapBuilder<Timelines>;

const getReplies = ({ replies }: TeamchatTimelineItem) => (replies && Object.keys(replies).length > 0 ? replies : null);

/** A message whose thread goes on stays as the thread's beginning. */
export function deleteItems(adapter: ItemAdapter, timeline: TeamchatTimeline, ids: readonly string[]) {
  const stored = ids.flatMap((id) => timeline.items.entities[id] ?? []);
  for (const item of stored.filter(getReplies)) {
    item.type = 'DELETED_THREAD_PARENT';
    markChanged(timeline, item.id);
  }
  const gone = ids.filter((id) => !stored.some((item) => item.id === id && getReplies(item)));
  removeItems(adapter, timeline, gone);
}

/** The kind that an item had before its deletion was tried. */
function getKind({ message, conversation }: TeamchatTimelineItem): TeamchatTimelineItem['type'] {
  if (message) return 'INBOX_SHARED_MESSAGE';
  return conversation ? 'INBOX_SHARED_CONVERSATION' : 'MESSAGE';
}

type Reacting = Pick<ReactionEvent, 'emojiUnicode' | 'operation'> & { user: Parameters<typeof toTeamchatUser>[0] };

/** Once for each person and emoji, however often it is told. */
function react(item: TeamchatTimelineItem, { emojiUnicode, operation, user }: Reacting) {
  const others = (item.reactions ?? []).filter((one) => one.emojiUnicode !== emojiUnicode || one.user.id !== user?.id);
  const isThere = others.length < (item.reactions ?? []).length;
  if (operation === 'REMOVED') item.reactions = others;
  else if (!isThere) item.reactions = [...others, { emojiUnicode, user: toTeamchatUser(user) }];
}

export function applyReactionEvent(timeline: TeamchatTimeline | undefined, event: ReactionEvent) {
  const item = timeline?.items.entities[event.timelineItemId];
  if (!timeline || !item) return;
  react(item, event);
  markChanged(timeline, item.id);
}

export function addLoads(builder: Builder, adapter: ItemAdapter, load: typeof getChatTimeline) {
  builder
    .addCase(load.pending, (state, { meta }) => {
      if (meta.arg.id) beginLoad(provideTimeline(state, meta.arg.id), meta.requestId);
    })
    .addCase(load.fulfilled, (state, { payload, meta }) => {
      const timeline = provideTimeline(state, meta.arg.id);
      end(timeline, meta);
      applyAnswer(adapter, timeline, meta, payload);
    })
    .addCase(load.rejected, (state, { meta }) => {
      if (!meta.arg.id) return;
      const timeline = provideTimeline(state, meta.arg.id);
      end(timeline, meta);
      delete timeline.loads[meta.requestId];
    });
}

/** Edits, deletions and reactions, shown at once and undone when they are refused. */
export function addItemChanges(builder: Builder, adapter: ItemAdapter) {
  builder
    .addCase(editTeamchatMessage.pending, (state, { meta: { arg } }) => {
      const item = stepOfChange(beginChange, state, arg.chatId, arg.id);
      if (item) Object.assign(item, { text: arg.text ?? '', editedAt: new Date().toISOString() });
    })
    .addCase(editTeamchatMessage.fulfilled, (state, { meta: { arg } }) => {
      stepOfChange(endChange, state, arg.chatId, arg.id);
    })
    .addCase(editTeamchatMessage.rejected, (state, { meta: { arg } }) => {
      const item = stepOfChange(endChange, state, arg.chatId, arg.id);
      // The rest may have changed meanwhile.
      if (item) Object.assign(item, { text: arg.fallback.text, editedAt: arg.fallback.editedAt });
    });

  for (const [change, operation, undo] of [
    [addReaction, 'ADDED', 'REMOVED'],
    [removeReaction, 'REMOVED', 'ADDED'],
  ] as const)
    builder
      .addCase(change.pending, (state, { meta: { arg } }) => {
        const item = stepOfChange(beginChange, state, arg.id, arg.messageId);
        if (item) react(item, { ...arg, operation, user: arg.member });
      })
      .addCase(change.fulfilled, (state, { meta: { arg } }) => {
        stepOfChange(endChange, state, arg.id, arg.messageId);
      })
      .addCase(change.rejected, (state, { meta: { arg } }) => {
        const item = stepOfChange(endChange, state, arg.id, arg.messageId);
        if (item) react(item, { ...arg, operation: undo, user: arg.member });
      });

  builder
    .addCase(deleteMessage.pending, (state, { meta: { arg } }) => {
      for (const id of arg.ids ?? []) {
        const item = stepOfChange(beginChange, state, arg.id, id);
        if (item) item.type = getReplies(item) ? 'DELETED_THREAD_PARENT' : 'DELETED';
      }
    })
    .addCase(deleteMessage.fulfilled, (state, { meta: { arg } }) => {
      for (const id of arg.ids) stepOfChange(endChange, state, arg.id, id);
      const timeline = state[arg.id];
      if (timeline) deleteItems(adapter, timeline, arg.ids);
    })
    .addCase(deleteMessage.rejected, (state, { meta: { arg } }) => {
      for (const id of arg.ids ?? []) {
        const item = stepOfChange(endChange, state, arg.id, id);
        if (item) item.type = getKind(item);
      }
    });
}
