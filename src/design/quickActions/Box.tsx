import { View, type ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import type { IconComponent } from '../icons/types';
import { SCREEN_WIDTH } from '../text/screen';
import { Text } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = { title?: string; onPress?: () => void; Icon?: IconComponent };

/** A tile of a quick-action sheet. */
export function Box({ title = ' ', onPress, Icon }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      style={[$box, { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey950) }]}
    >
      {Icon && (
        <View style={$icon}>
          <Icon size={24} color={ink} />
        </View>
      )}
      <Text text={title} preset={PRESET} weight="regular" numberOfLines={1} adjustsFontSizeToFit color={ink} />
    </Press>
  );
}

/** On narrow phones all labels are smaller. Otherwise only the longest would shrink to fit. */
const PRESET = SCREEN_WIDTH < 360 ? 'Body mb' : 'Body';

const $box: ViewStyle = {
  minHeight: 72,
  flexGrow: 1,
  flexShrink: 1,
  alignItems: 'center',
  justifyContent: 'center',
  // A small padding, because four tiles have to fit side by side on narrow phones, in languages with long words.
  paddingHorizontal: 2,
  borderRadius: borders.base,
};
const $icon: ViewStyle = { width: 24, height: 24, marginBottom: 4, alignItems: 'center', justifyContent: 'center' };
