/*
 * Draws the log rows for the life of a snooze. Creation and update share UntilLog and differ only
 * in the texts they hand to it, while the rows for its end have the inbox icon and no end time.
 * Where a member made the change, the name from usePerformer also chooses between two wordings.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import type { Translator } from '@/i18n/Translator';
import { useLocalization } from '@/i18n/useLocalization';
import { LogCell } from './LogCell';
import type { LogProps } from './types';
import { usePerformer } from './usePerformer';

type Until = LogProps<'SNOOZE_CREATED' | 'SNOOZE_UPDATED'>;
/**
 * The type comes from `snoozeCreated`, but `snoozeUpdated` is passed here as well. Both groups of
 * texts must therefore keep `defaults(performer, until)` and `currentUser(until)`.
 */
type UntilProps = Until & { texts: Translator['activityLog']['snoozeCreated'] };

function UntilLog({ snoozedUntil, changedByUser, timestamp, texts }: UntilProps) {
  // An empty name means the signed-in user, so the falsy check below selects the wording without a
  // name.
  const performer = usePerformer(changedByUser);
  // If the end time is missing, the row still appears and its text gets an empty time.
  const until = useTimeText(() => (snoozedUntil ? new CorvalineDate(snoozedUntil).getSnoozeTime('full') : ''));
  return (
    <LogCell Icon={icons.alarmClock} timestamp={timestamp}>
      {performer ? texts.defaults(performer, until) : texts.currentUser(until)}
    </LogCell>
  );
}

export const SnoozeCreatedLog = deepMemo(function SnoozeCreatedLog(log: Until) {
  return <UntilLog {...log} texts={useLocalization().t.activityLog.snoozeCreated} />;
});

export const SnoozeUpdatedLog = deepMemo(function SnoozeUpdatedLog(log: Until) {
  return <UntilLog {...log} texts={useLocalization().t.activityLog.snoozeUpdated} />;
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

/**
 * The row for a snooze ended by a new message borrows this type, as both rows read nothing but the
 * timestamp.
 */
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
