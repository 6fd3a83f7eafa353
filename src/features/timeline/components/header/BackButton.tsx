/*
 * Draws the arrow that leaves the conversation; where it leads is up to `onPress`. The arrow
 * measures only 20, so a large hit slop makes it easy to press, and the label names it for screen
 * readers.
 */
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { SUPER_BIG_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';

export const BackButton = deepMemo(function BackButton({ onPress }: { onPress: () => void }) {
  const color = useColours().ink;
  return (
    <Press
      onPress={onPress}
      hitSlop={SUPER_BIG_HIT_SLOP}
      label={useControlLabels().back}
      testID="CONVERSATION_SCREEN_HEADER_BACK_BUTTON"
    >
      <Icon name="arrowLeft" size={20} color={color} />
    </Press>
  );
});
