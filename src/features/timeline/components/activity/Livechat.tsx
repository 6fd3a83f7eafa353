/*
 * Renders a fixed sentence with an icon and the time; nothing but the timestamp varies between
 * entries, and the memo spares renders while it is equal.
 */
import { icons } from '@/design/icons/icons';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { LogCell } from './LogCell';
import type { LogProps } from './types';

/** The entry about the start of a live chat session. */
export const Livechat = deepMemo(function Livechat({ timestamp }: LogProps<'LIVE_CHAT_SESSION'>) {
  const { t } = useLocalization();
  return (
    <LogCell Icon={icons.messagesSquare} timestamp={timestamp}>
      {t.activityLog.livechat.title()}
    </LogCell>
  );
});
