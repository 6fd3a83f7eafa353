import type { ComponentType } from 'react';
import { View, type ViewStyle } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import type { ActivityLogEntry } from '@/model/timeline';
import { TimelineCells } from '../activity/TimelineCells';

type Type = ActivityLogEntry['timelineType'];
/** Loses the type of the fields: `cells` guarantees that each component gets the fields of its own type of entry. */
type Cell = ComponentType<Partial<ActivityLogEntry>>;

const cells: Partial<Record<string, unknown>> = {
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

type Props = { type?: Type; log?: ActivityLogEntry };

/** The entry of a change of the conversation, such as a new status. */
export const ActivityLog = deepMemo(function ActivityLog({ type, log }: Props) {
  const Cell = type && (cells[type] as Cell | undefined);
  if (!Cell || !log) return null;
  return (
    <View style={$row}>
      <Cell {...log} />
    </View>
  );
});

const $row: ViewStyle = { marginTop: 14, marginBottom: 4 };
