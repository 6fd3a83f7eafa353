import type { ComponentType } from 'react';
import { View, type ViewStyle } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import type { ActivityLogEntry } from '@/model/timeline';
import { TimelineCells } from '../activity/TimelineCells';
import type { LogProps } from '../activity/types';

const cells: { [Type in ActivityLogEntry['timelineType']]?: ComponentType<LogProps<Type>> } = {
  INBOX_UPDATE: TimelineCells.InboxLog,
  USER_ASSIGNMENT: TimelineCells.AssigneeLog,
  CONVERSATION_LABEL: TimelineCells.LabelsLog,
  CONVERSATION_STATUS: TimelineCells.StatusLog,
  LIVE_CHAT_SESSION: TimelineCells.Livechat,
  SNOOZE_EXPIRED: TimelineCells.SnoozeExpiredLog,
  SNOOZE_CREATED: TimelineCells.SnoozeCreatedLog,
  SNOOZE_UPDATED: TimelineCells.SnoozeUpdatedLog,
  SNOOZE_DELETED_BY_USER: TimelineCells.SnoozeDeletedByUserLog,
  SNOOZE_DELETED_BY_NEW_MESSAGE: TimelineCells.SnoozeDeletedByNewMessageLog,
};

/** The entry of a change of the conversation, such as a new status. */
export const ActivityLog = deepMemo(function ActivityLog({ log }: { log: ActivityLogEntry }) {
  // `cells` guarantees that this component takes the fields of this type of entry.
  const Cell = cells[log.timelineType] as ComponentType<ActivityLogEntry> | undefined;
  if (!Cell) return null;
  return (
    <View style={$row}>
      <Cell {...log} />
    </View>
  );
});

const $row: ViewStyle = { marginTop: 14, marginBottom: 4 };
