import { useState } from 'react';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import { logEvent } from '../logEvent';
import type { ListenerProps } from '../types';
import { applyItemDeletion, applyItemUpdate, applyNewItem } from './applyTimeline';

export const teamchatTimelineEventTypes = {
  new: 'v2:teamchat.timeline.new',
  update: 'v2:teamchat.timeline.update',
  delete: 'v2:teamchat.timeline.delete',
} as const;

type ItemEvent = TimelineEvent<EventTime>;

/** What is written in chats and threads. */
export function useTimeline({ channel, enableLog = true }: ListenerProps) {
  // An event can arrive twice, or after the next one, and what it adds to the counts must not.
  const [told] = useState(() => ({ items: new Set<string>(), deletions: new Set<string>() }));

  useEvent<ItemEvent>(channel, teamchatTimelineEventTypes.new, (event) => {
    if (told.items.has(event.item.id) || told.deletions.has(event.item.id)) return;
    told.items.add(event.item.id);
    logEvent(enableLog, teamchatTimelineEventTypes.new, event);
    applyLive(applyNewItem(event));
  });
  useEvent<TimelineDeleteEvent>(channel, teamchatTimelineEventTypes.delete, (event) => {
    // A message that was answered is deleted twice: its text, and with the last reply what was left of it.
    if (event.parentId && told.deletions.has(event.itemId)) return;
    told.deletions.add(event.itemId);
    logEvent(enableLog, teamchatTimelineEventTypes.delete, event);
    applyLive(applyItemDeletion(event));
  });
  useEvent<ItemEvent>(channel, teamchatTimelineEventTypes.update, (event) => {
    logEvent(enableLog, teamchatTimelineEventTypes.update, event);
    return applyLive(applyItemUpdate(event));
  });
}
