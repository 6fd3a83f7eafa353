import type { ColorValue } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { Icon } from '../icons/Icon';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';

type Props = Omit<PressProps, 'children'> & { size?: number; activeColor?: ColorValue; disabledColor?: ColorValue };

export const Send = deepMemo(function Send({
  size = 24,
  activeColor = colors.common.primary,
  disabledColor = colors.lunar.dark500,
  disabled,
  style,
  ...rest
}: Props) {
  const labels = useControlLabels();
  return (
    <Press
      feedback="dim"
      label={labels.send}
      hitSlop={BIG_HIT_SLOP}
      keepsFocus
      disabled={disabled}
      {...rest}
      style={[{ width: size, height: size }, style]}
    >
      <Icon name="sendHorizontal" size={size} color={disabled ? disabledColor : activeColor} />
    </Press>
  );
});
