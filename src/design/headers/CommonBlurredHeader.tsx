/*
 * Draws a bar with a centred title, a back button on the left and an optional menu button on the
 * right. The inset of the status bar is part of the bar's height, so the blur reaches up to the
 * edge of the screen.
 */
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { Blur, useBarColour } from '../shared/Blur';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { text } from '../text/textStyles';
import { BIG_HIT_SLOP } from '../theme/constants';
import { useColours } from '../theme/useColours';
import { HeaderTitle } from './HeaderTitle';
import { getCommonBlurredHeaderHeight } from './headerHeights';

export type CommonBlurredHeaderProps = {
  /**
   * Kept to one line and cut when it is too long.
   */
  title: string;
  /** The icon of the button on the right, which opens a menu. Without it there is no button. */
  ExitIcon?: ReactNode;
  /**
   * Used just when there is an ExitIcon; an icon without this handler gives a button that does
   * nothing.
   */
  onExitPress?: () => void;
};

/** A header that covers the top of a list, which scrolls under it. Only on iOS the list shows through. */
export function CommonBlurredHeader({ title, ExitIcon, onExitPress }: CommonBlurredHeaderProps) {
  const { ink: color, surface: borderColor } = useColours();
  const backgroundColor = useBarColour();
  const { top } = useSafeAreaInsets();
  const leave = useLeaveRoute();
  const labels = useControlLabels();
  // React Native counts padding as part of the height, so the inset goes in twice: into the height
  // function and as the padding that pushes the row below the status bar.
  const $look = { height: getCommonBlurredHeaderHeight(top), paddingTop: top, backgroundColor, borderColor };
  return (
    <Blur style={[$bar, $look]}>
      <View style={$row}>
        <HeaderTitle text={title} numberOfLines={1} style={[text.teamchatCommonHeaderTitle, $title, { color }]} />
        <Press onPress={leave} hitSlop={BIG_HIT_SLOP} label={labels.back} style={$back}>
          <icons.chevronLeft size={22} color={color} />
        </Press>
        {ExitIcon && (
          <Press onPress={onExitPress} hitSlop={BIG_HIT_SLOP} label={labels.openMenu} style={$exit}>
            {ExitIcon}
          </Press>
        )}
      </View>
    </Blur>
  );
}

const $bar: ViewStyle = { borderBottomWidth: 1, overflow: 'hidden' };
/**
 * Fills what is left below the inset. Its centring also places the two buttons, which are absolute
 * and set no top or bottom.
 */
const $row: ViewStyle = { flex: 1, justifyContent: 'center' };
/**
 * The 40 on both sides keeps the title off the buttons: the back icon starts at 12 and is 22 wide,
 * so it ends at 34. Equal sides keep the title centred even without a button on the right.
 */
const $title: TextStyle = { textAlign: 'center', paddingHorizontal: 40 };
const $back: ViewStyle = { position: 'absolute', left: 12 };
const $exit: ViewStyle = { position: 'absolute', right: 16 };
