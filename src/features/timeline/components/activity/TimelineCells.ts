import { AssigneeLog } from './AssigneeLog';
import { Config } from './Config';
import { InboxLog } from './InboxLog';
import { LabelsLog } from './LabelsLog';
import { Livechat } from './Livechat';
import { MembersChange } from './MembersChange';
import { ScrollToEnd } from './ScrollToEnd';
import { Shimmer } from './Shimmer';
import { StatusLog } from './StatusLog';
import {
  SnoozeCreatedLog,
  SnoozeDeletedByNewMessageLog,
  SnoozeDeletedByUserLog,
  SnoozeExpiredLog,
  SnoozeUpdatedLog,
} from './snoozeLogs';
import { TeamchatTimestamp } from './TeamchatTimestamp';
import { Timestamp } from './Timestamp';
import { Typing } from './Typing';

/** The parts of a timeline other than messages. */
export const TimelineCells = {
  Timestamp,
  TeamchatTimestamp,
  Typing,
  Config,
  Shimmer,
  ScrollToEnd,
  AssigneeLog,
  InboxLog,
  LabelsLog,
  StatusLog,
  Livechat,
  SnoozeCreatedLog,
  SnoozeUpdatedLog,
  SnoozeExpiredLog,
  SnoozeDeletedByUserLog,
  SnoozeDeletedByNewMessageLog,
  MembersChange,
};
