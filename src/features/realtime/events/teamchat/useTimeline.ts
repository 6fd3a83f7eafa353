import { useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import type { ListenerProps } from '../types';
import { applyItemDeletion, applyItemUpdate, applyNewItem } from './applyTimeline';

export const teamchatTimelineEventTypes = {
  new: 'v2:teamchat.timeline.new',
  update: 'v2:teamchat.timeline.update',
  delete: 'v2:teamchat.timeline.delete',
} as const;

type ItemEvent = TimelineEvent<EventTime>;

/** Listens to messages in chats and threads. */
export function useTimeline({ channel }: ListenerProps) {
  // The ids of handled events: a late second copy of a new message would remove the reactions and replies that have come
  // since.
  const [told] = useState(() => ({ items: new Set<string>(), deletions: new Set<string>() }));

  useEvent<ItemEvent>(channel, teamchatTimelineEventTypes.new, (event) => {
    if (told.items.has(event.item.id) || told.deletions.has(event.item.id)) return;
    told.items.add(event.item.id);
    Logger.info('PUSHER', teamchatTimelineEventTypes.new, event);
    applyLive(applyNewItem(event));
  });
  useEvent<TimelineDeleteEvent>(channel, teamchatTimelineEventTypes.delete, (event) => {
    // A message with replies is deleted in two steps: first its text, then, with its last reply, the empty rest.
    if (event.parentId && told.deletions.has(event.itemId)) return;
    told.deletions.add(event.itemId);
    Logger.info('PUSHER', teamchatTimelineEventTypes.delete, event);
    applyLive(applyItemDeletion(event));
  });
  useEvent<ItemEvent>(channel, teamchatTimelineEventTypes.update, (event) => {
    // An edit can arrive after the deletion that followed it, and would bring the message back.
    if (told.deletions.has(event.item.id)) return;
    Logger.info('PUSHER', teamchatTimelineEventTypes.update, event);
    applyLive(applyItemUpdate(event));
  });
}
