import type { ReactNode } from 'react';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { getOpenChat } from '@/design/quickActions/menuEntries';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useChatRoute } from '../../hooks/useChatRoute';

type Props = { sheet: 'AssignMembers' | 'AssignLabels'; isEnabled: boolean; children: ReactNode };

/**
 * Makes a sentence such as "Ada and 3 others" pressable. It opens the sheet with the members or labels that the
 * conversation has now.
 */
export function SheetPress({ sheet, isEnabled, children }: Props) {
  const { conversationId } = useChatRoute().params;
  if (!isEnabled || !conversationId) return children;
  const open = withHaptic(() => openBottomSheet(sheet, { ids: [conversationId], leaving: getOpenChat() }), 'light');
  return (
    <Press hitSlop={MEDIUM_HIT_SLOP} onPress={open}>
      {children}
    </Press>
  );
}
