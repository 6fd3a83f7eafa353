/*
 * Builds header props that put the exit icon in the back slot and use the exit slot for clearing.
 * The caller owns the choice and passes in whether it is empty.
 */
import { haptic } from '@/core/helpers/haptic';
import type { IconProps } from '@/design/icons/types';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import type { StackSheetHeaderProps } from '@/design/stackSheet/StackSheetHeader';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The header of a picker, with a button that clears the choice. The button is grey when nothing is chosen. */
export function useClearHeader(isEmpty: boolean, clear: () => void): StackSheetHeaderProps {
  const { accent, faint } = useColours();
  const { t } = useLocalization();
  const color = isEmpty ? faint : accent;
  return {
    BackIcon: StackSheet.Exit,
    ExitIcon: Clear,
    exitLabel: t.inbox.assignMembers.clear(),
    exitStyle: { color },
    // The button can still be pressed while it is grey, so this check keeps an empty choice from
    // causing a vibration or a needless `clear`.
    onExitPress: () => {
      if (isEmpty) return;
      haptic.medium();
      clear();
    },
  };
}

function Clear({ color }: IconProps) {
  const { t } = useLocalization();
  return <Text preset="Body" weight="medium" numberOfLines={1} text={t.inbox.assignMembers.clear()} color={color} />;
}
