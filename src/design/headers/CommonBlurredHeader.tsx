import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { dismissKeyboard } from '@/platform/keyboard';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { Blur } from '../shared/Blur';
import { Divider } from '../stackSheet/Divider';
import { Text } from '../text/Text';
import { text } from '../text/text';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { getCommonBlurredHeaderHeight } from './headerHeights';

export type CommonBlurredHeaderProps = {
  title?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  onTitlePress?: () => void;
  /** By default goes back in the screen's own navigator. */
  onBackPress?: () => void;
  iconSize?: number;
  /** The icon of the button on the right. Without it there is no button. */
  ExitIcon?: ReactNode;
  onExitPress?: () => void;
  exitStyle?: StyleProp<ViewStyle>;
  exitLabel?: string;
  iosBorderEnabled?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
};

/** A header that covers the top of a list, which scrolls under it. */
export const CommonBlurredHeader = deepMemo(function CommonBlurredHeader({
  title = '',
  style,
  titleStyle,
  onTitlePress = dismissKeyboard,
  onBackPress,
  iconSize = 18,
  ExitIcon,
  onExitPress,
  exitStyle,
  exitLabel,
  iosBorderEnabled = false,
  borderStyle,
}: CommonBlurredHeaderProps) {
  const { key } = useTheme();
  const { ink: color } = useColours();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const labels = useControlLabels();
  const $colours = {
    backgroundColor: adaptable(key, colors.background.secondary, colors.greyscale.white),
    borderColor: adaptable(key, colors.border.email, colors.greyscale.grey930),
  };
  const goBack = () => navigation.canGoBack() && navigation.goBack();
  return (
    <Blur style={[$bar, $colours, { height: getCommonBlurredHeaderHeight(top), paddingTop: top }, style]}>
      <View style={$row}>
        <Text
          role="heading"
          text={title}
          numberOfLines={1}
          suppressHighlighting
          onPress={onTitlePress}
          style={[text.commonHeaderTitle, $title, { color }, titleStyle]}
        />
        <Press onPress={onBackPress ?? goBack} hitSlop={BIG_HIT_SLOP} label={labels.back} style={$back}>
          <icons.chevronLeft width={iconSize} height={iconSize} color={color} />
        </Press>
        {ExitIcon && (
          <Press
            onPress={onExitPress}
            hitSlop={BIG_HIT_SLOP}
            label={exitLabel ?? labels.openMenu}
            style={[$exit, exitStyle]}
          >
            {ExitIcon}
          </Press>
        )}
      </View>
      {iosBorderEnabled && <Divider style={borderStyle} />}
    </Blur>
  );
});

const $bar: ViewStyle = { borderBottomWidth: 1, overflow: 'hidden' };
const $row: ViewStyle = { flex: 1, justifyContent: 'center' };
const $title: TextStyle = { textAlign: 'center', paddingHorizontal: 40 };
const $back: ViewStyle = { position: 'absolute', left: 12 };
const $exit: ViewStyle = { position: 'absolute', right: 16 };
