import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { HeaderTitle } from '../headers/HeaderTitle';
import type { IconComponent } from '../icons/types';
import type { TextProps } from '../text/Text';
import { text } from '../text/textStyles';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { Divider } from './Divider';
import { Exit } from './sheetIcons';

export type StackSheetHeaderProps = {
  title?: string;
  titleProps?: Omit<TextProps, 'style' | 'text' | 'onPress'>;
  BackIcon?: IconComponent;
  onBackPress?: () => void;
  ExitIcon?: IconComponent;
  onExitPress?: () => void;
  /** The label for screen readers, if the button does something else than close the sheet. */
  exitLabel?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /** `color` is used for the icon. */
  exitStyle?: StyleProp<TextStyle>;
  dividerStyle?: StyleProp<ViewStyle>;
};

/**
 * The header of a full-height sheet. Both sides have the same width, so that the title is centred. Only a button that
 * needs more space than that takes it from the title.
 */
export const StackSheetHeader = deepMemo(function StackSheetHeader({
  title,
  titleProps,
  BackIcon,
  onBackPress,
  ExitIcon,
  onExitPress,
  exitLabel,
  headerStyle,
  exitStyle,
  dividerStyle,
}: StackSheetHeaderProps) {
  const { ground, ink: color, surface } = useColours();
  const labels = useControlLabels();
  const exitColor = StyleSheet.flatten(exitStyle)?.color;
  const fill = { backgroundColor: ground };
  const line = { height: 1, backgroundColor: surface };
  return (
    <View>
      <View style={[$bar, fill, headerStyle]}>
        <View style={[$slot, $start]}>
          {BackIcon && (
            <Press onPress={onBackPress} hitSlop={BIG_HIT_SLOP} label={BackIcon === Exit ? labels.close : labels.back}>
              <BackIcon />
            </Press>
          )}
        </View>
        <HeaderTitle
          align="center"
          {...titleProps}
          text={title ?? ' '}
          style={[text.stackSheetTitle, $title, { color }]}
        />
        <View style={[$slot, $end, exitStyle]}>
          {ExitIcon && (
            <Press onPress={onExitPress} hitSlop={BIG_HIT_SLOP} label={exitLabel ?? labels.close}>
              <ExitIcon color={exitColor} />
            </Press>
          )}
        </View>
      </View>
      <Divider style={[line, dividerStyle]} />
    </View>
  );
});

const $bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 18, paddingHorizontal: 16 };
/** As high as the title and the icons. A text in place of an icon is higher, and the list below must not move for it. */
const $slot: ViewStyle = { minWidth: '25%', height: 20, justifyContent: 'center' };
const $start: ViewStyle = { alignItems: 'flex-start' };
/** The padding keeps a long text away from the title. */
const $end: ViewStyle = { alignItems: 'flex-end', paddingLeft: 8 };
const $title: TextStyle = { flex: 1 };
