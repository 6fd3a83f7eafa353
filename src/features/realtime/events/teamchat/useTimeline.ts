import { useState } from 'react';
import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { invalidateUnreadList, setUnreadList } from '@/core/session/unreadLists';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import type { UserWorkspace } from '@/model/people';
import type { EventTime, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { useMultiWorkspaceEvent } from '../../connection/useMultiWorkspaceEvent';
import { applyLive } from '../../liveQueue';
import { logEvent } from '../logEvent';
import type { ListenerProps } from '../types';
import { applyItemDeletion, applyItemUpdate, applyNewItem } from './applyTimeline';
import { addUnreadItem, isUnreadNews } from './unreadChats';

export const teamchatTimelineEventTypes = {
  new: 'v2:teamchat.timeline.new',
  update: 'v2:teamchat.timeline.update',
  delete: 'v2:teamchat.timeline.delete',
} as const;

type ItemEvent = TimelineEvent<EventTime>;

/** What is written in chats and threads. Of other workspaces only what is unread. */
export function useTimeline({ channel, enableLog = true, multiWorkspaceChannelMap, options }: ListenerProps) {
  const apiClient = useWorkspaceApiClient();
  const { workspaceId: activeId } = useWorkspaceContext();
  const { id: ownId } = useAppSelector(getSignedInUserIds);
  // An event can arrive twice, or after the next one, and what it adds to the counts must not.
  const [told] = useState(() => ({ items: new Set<string>(), deletions: new Set<string>() }));

  function handleNewItem(event: ItemEvent, { workspaceId }: UserWorkspace) {
    if (told.items.has(event.item.id) || told.deletions.has(event.item.id)) return;
    told.items.add(event.item.id);
    if (isUnreadNews(event, ownId))
      setUnreadList(getWorkspaceScopedApiClient(apiClient, workspaceId), undefined, (list = []) =>
        addUnreadItem(list, event),
      );
    if (workspaceId !== activeId) return;
    logEvent(enableLog, teamchatTimelineEventTypes.new, event);
    return applyLive(applyNewItem(event));
  }
  function handleDeletion(event: TimelineDeleteEvent, { workspaceId }: UserWorkspace) {
    // A message that was answered is deleted twice: its text, and with the last reply what was left of it.
    if (event.parentId && told.deletions.has(event.itemId)) return;
    told.deletions.add(event.itemId);
    void invalidateUnreadList(getWorkspaceScopedApiClient(apiClient, workspaceId));
    if (workspaceId !== activeId) return;
    logEvent(enableLog, teamchatTimelineEventTypes.delete, event);
    return applyLive(applyItemDeletion(event));
  }
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, teamchatTimelineEventTypes.new, handleNewItem, options);
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, teamchatTimelineEventTypes.delete, handleDeletion, options);

  useEvent<ItemEvent>(channel, teamchatTimelineEventTypes.update, (event) => {
    logEvent(enableLog, teamchatTimelineEventTypes.update, event);
    return applyLive(applyItemUpdate(event));
  });
}
