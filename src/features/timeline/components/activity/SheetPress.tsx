import type { ReactNode } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { navigationRef, openBottomSheet } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { Press } from '@/design/buttons/Press';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';

type Props = { sheet: 'AssignMembers' | 'AssignLabels'; isEnabled: boolean; children: ReactNode };

/** Makes a sentence such as "Ada and 3 others" pressable: it opens a sheet with all names. */
export function SheetPress({ sheet, isEnabled, children }: Props) {
  if (!isEnabled) return children;
  const open = () => {
    const { conversationId } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
    if (!conversationId) return;
    haptic.light();
    openBottomSheet(sheet, { ids: [conversationId] });
  };
  return (
    <Press hitSlop={MEDIUM_HIT_SLOP} onPress={open}>
      {children}
    </Press>
  );
}
