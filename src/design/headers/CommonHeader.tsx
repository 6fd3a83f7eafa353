import { useNavigation } from '@react-navigation/native';
import { Keyboard, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import type { IconComponent } from '../icons/types';
import { Text } from '../text/Text';
import { text } from '../text/text';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

export type CommonHeaderProps = {
  title?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  onTitlePress?: () => void;
  /** By default goes back one screen. */
  onBackPress?: () => void;
  iconSize?: number;
  ExitIcon?: IconComponent;
  onExitPress?: () => void;
  exitStyle?: StyleProp<ViewStyle>;
};

export const CommonHeader = deepMemo(function CommonHeader({
  title = '',
  style,
  titleStyle,
  onTitlePress,
  onBackPress,
  iconSize = 18,
  ExitIcon,
  onExitPress,
  exitStyle,
}: CommonHeaderProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { key } = useTheme();
  const { ink: color } = useColours();
  const labels = useControlLabels();
  const $look: ViewStyle = {
    paddingTop: top,
    backgroundColor: adaptable(key, colors.background.secondary, colors.greyscale.white),
    borderBottomColor: adaptable(key, colors.border.email, colors.greyscale.grey930),
  };
  return (
    <View style={[$bar, $look, style]}>
      <View style={$row}>
        <Press
          onPress={onBackPress ?? (() => navigation.canGoBack() && navigation.goBack())}
          hitSlop={BIG_HIT_SLOP}
          label={labels.back}
          style={$back}
        >
          <Icon name="chevronLeft" size={iconSize * 1.7} color={color} />
        </Press>
        <Text
          role="heading"
          text={title}
          numberOfLines={1}
          onPress={onTitlePress ?? Keyboard.dismiss}
          suppressHighlighting
          style={[text.commonHeaderTitle, $title, { color }, titleStyle]}
        />
        {ExitIcon && (
          <Press onPress={onExitPress} hitSlop={BIG_HIT_SLOP} label={labels.close} style={[$exit, exitStyle]}>
            <ExitIcon />
          </Press>
        )}
      </View>
    </View>
  );
});

const $bar: ViewStyle = { borderBottomWidth: 1 };
const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 16,
};
/** Both buttons lie over the title's row, so that the title is centred on the screen. */
const $back: ViewStyle = { position: 'absolute', left: 12, zIndex: 1 };
const $exit: ViewStyle = { position: 'absolute', right: 12 };
const $title: TextStyle = { flex: 1, textAlign: 'center', paddingHorizontal: 40 };
