/*
 * Renders the entry about a conversation that moved from one inbox to another.
 */
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { LogCell } from './LogCell';
import type { LogProps } from './types';
import { usePerformer } from './usePerformer';

export const InboxLog = deepMemo(function InboxLog({
  previousInbox,
  newInbox,
  updatedBy,
  timestamp,
}: LogProps<'INBOX_UPDATE'>) {
  const { t } = useLocalization();
  // The inbox names are optional, so an entry without either inbox still passes undefined to the
  // translation instead of throwing.
  const performer = usePerformer(updatedBy);
  return (
    <LogCell Icon={icons.arrowRightLeft} timestamp={timestamp}>
      {t.activityLog.inbox.title(previousInbox?.name, newInbox?.name, performer)}
    </LogCell>
  );
});
