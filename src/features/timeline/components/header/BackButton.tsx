import type { StyleProp, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { SUPER_BIG_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; size?: number };

export const BackButton = deepMemo(function BackButton({ onPress, style, size = 20 }: Props) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.black);
  return (
    <Press
      onPress={onPress}
      hitSlop={SUPER_BIG_HIT_SLOP}
      label={useControlLabels().back}
      style={style}
      testID="CONVERSATION_SCREEN_HEADER_BACK_BUTTON"
    >
      <Icon name="arrowLeft" size={size} color={color} />
    </Press>
  );
});
