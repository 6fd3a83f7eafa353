import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { LogCell } from './LogCell';
import type { LogProps } from './types';
import { usePerformer } from './usePerformer';

const toTime = (until?: string) => (until ? new CorvalineDate(until).getSnoozeTime('full') : '');

export const SnoozeCreatedLog = deepMemo(function SnoozeCreatedLog({
  snoozedUntil,
  changedByUser,
  timestamp,
}: LogProps<'SNOOZE_CREATED'>) {
  const texts = useLocalization().t.activityLog.snoozeCreated;
  const performer = usePerformer(changedByUser);
  const until = toTime(snoozedUntil);
  return (
    <LogCell Icon={icons.alarmClock} timestamp={timestamp}>
      {performer ? texts.defaults(performer, until) : texts.currentUser(until)}
    </LogCell>
  );
});

export const SnoozeUpdatedLog = deepMemo(function SnoozeUpdatedLog({
  snoozedUntil,
  changedByUser,
  timestamp,
}: LogProps<'SNOOZE_UPDATED'>) {
  const texts = useLocalization().t.activityLog.snoozeUpdated;
  const performer = usePerformer(changedByUser);
  const until = toTime(snoozedUntil);
  return (
    <LogCell Icon={icons.alarmClock} timestamp={timestamp}>
      {performer ? texts.defaults(performer, until) : texts.currentUser(until)}
    </LogCell>
  );
});

export const SnoozeDeletedByUserLog = deepMemo(function SnoozeDeletedByUserLog({
  changedByUser,
  timestamp,
}: LogProps<'SNOOZE_DELETED_BY_USER'>) {
  const texts = useLocalization().t.activityLog.snoozeDeletedByUser;
  const performer = usePerformer(changedByUser);
  return (
    <LogCell Icon={icons.inbox} timestamp={timestamp}>
      {performer ? texts.defaults(performer) : texts.currentUser()}
    </LogCell>
  );
});

type Timed = LogProps<'SNOOZE_EXPIRED'>;

export const SnoozeDeletedByNewMessageLog = deepMemo(function SnoozeDeletedByNewMessageLog({ timestamp }: Timed) {
  const { t } = useLocalization();
  return (
    <LogCell Icon={icons.inbox} timestamp={timestamp}>
      {t.activityLog.snoozeDeletedByNewMessage.title()}
    </LogCell>
  );
});

export const SnoozeExpiredLog = deepMemo(function SnoozeExpiredLog({ timestamp }: Timed) {
  const { t } = useLocalization();
  return (
    <LogCell Icon={icons.inbox} timestamp={timestamp}>
      {t.activityLog.snoozeExpired.title()}
    </LogCell>
  );
});
