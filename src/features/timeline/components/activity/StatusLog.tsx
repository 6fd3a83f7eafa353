/*
 * Draws the log row for a change of conversation status. The new status picks the icon, and the
 * text is built from that status and the performer's name.
 */
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import type { ConversationStatusValue } from '@/model/conversation';
import { LogCell } from './LogCell';
import type { LogProps } from './types';
import { usePerformer } from './usePerformer';

/**
 * The Record type makes the compiler ask for an icon as soon as a status is added to the model.
 */
const statusIcons: Record<ConversationStatusValue, IconComponent> = {
  OPEN: icons.inbox,
  DONE: icons.circleCheck,
  SPAM: icons.octagonAlert,
  ARCHIVED: icons.trash2,
  SNOOZED: icons.alarmClock,
};

export const StatusLog = deepMemo(function StatusLog({
  statusFrom,
  statusTo = 'OPEN',
  changedByUser,
  timestamp,
}: LogProps<'CONVERSATION_STATUS'>) {
  const { t } = useLocalization();
  // Both hooks stay above the early return, because React needs the same hooks in the same order
  // on every render.
  const performer = usePerformer(changedByUser);
  // Show nothing: the end of a snooze has a separate entry.
  if (statusFrom === 'SNOOZED' && statusTo === 'OPEN') return null;
  return (
    <LogCell Icon={statusIcons[statusTo]} timestamp={timestamp}>
      {t.activityLog.status.title(statusTo, performer)}
    </LogCell>
  );
});
