import type { ReactNode } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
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
  const open = () => {
    haptic.light();
    openBottomSheet(sheet, { ids: [conversationId] });
  };
  return (
    <Press hitSlop={MEDIUM_HIT_SLOP} onPress={open}>
      {children}
    </Press>
  );
}
