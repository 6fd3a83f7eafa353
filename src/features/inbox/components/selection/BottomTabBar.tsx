import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Platform, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/store';
import { Motion } from '@/design/motion/Motion';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import {
  STACK_SHEET_FLOATING_BUTTON_GRADIENT,
  STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT,
} from '@/design/theme/gradients';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { getMultiSelectQuickActions } from '../../actions/selectionQuickActions';
import { getAppliedFilters } from '../../state/filterSelectors';
import { isMultiSelection } from '../../state/selection';
import { MultiSelect } from './MultiSelect';

const isIos = Platform.OS === 'ios';
const SLIDE = 300;
/** On screens narrower than this the names of the actions need the room of the margins. */
const NARROW = 360;

/** The actions for the selected conversations. They replace the app's tab bar. */
export function BottomTabBar() {
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { key } = useTheme();
  const isSelecting = useAppSelector(isMultiSelection);
  const { isDrawn, isUp } = useSlide(isSelecting);
  if (!isDrawn) return null;

  const rest = Math.max(bottom, isIos ? 40 : 20);
  const $pill = {
    borderColor: adaptable(key, colors.lunar.dark230, colors.common.transparent),
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey240),
  };
  const $fade: ViewStyle = {
    position: 'absolute',
    left: 0,
    right: 0,
    // Reaches down to the edge of the screen; otherwise rows would show below the bar.
    bottom: -Math.max(bottom + 10, rest),
    height: height * (isIos ? 0.25 : 0.2),
  };
  return (
    <Motion pointerEvents="box-none" style={[$place, { bottom: isUp ? rest : -100, opacity: Number(isUp) }]}>
      <LinearGradient
        pointerEvents="none"
        colors={adaptable(key, STACK_SHEET_FLOATING_BUTTON_GRADIENT, STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT)}
        style={$fade}
      />
      <View role="toolbar" style={[$row, $pill, width < NARROW && $wideRow]}>
        <FocusReturn>
          <Actions style={[$action, width < NARROW && $tightAction]} />
        </FocusReturn>
      </View>
    </Motion>
  );
}

function Actions({ style }: { style: StyleProp<ViewStyle> }) {
  'use no memo'; // `getMultiSelectQuickActions` reads the store itself, which the compiler cannot see.
  useLocalization();
  useAppSelector(getAppliedFilters);
  return getMultiSelectQuickActions().map(({ onPress, ...action }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes
    <View key={`multi_select_quick_action_${index}`} style={$slot}>
      <MultiSelect {...action} onPress={() => onPress?.(() => Promise.resolve())} style={style} />
    </View>
  ));
}

/** Mounts the bar below the screen before it slides up, and unmounts it only after it has slid out. */
function useSlide(isWanted: boolean) {
  const [isDrawn, setIsDrawn] = useState(false);
  const [isUp, setIsUp] = useState(false);
  if (isWanted && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    const timer = setTimeout(() => (isWanted ? setIsUp(true) : setIsDrawn(false)), isWanted ? 20 : SLIDE);
    if (!isWanted) setIsUp(false);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return { isDrawn, isUp };
}

const $place = {
  position: 'absolute' as const,
  left: 0,
  right: 0,
  transitionProperty: ['bottom' as const, 'opacity' as const],
  transitionDuration: SLIDE,
};
const $row: ViewStyle = {
  height: 46,
  marginHorizontal: 16,
  paddingHorizontal: 8,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 2,
  borderWidth: 1,
  borderRadius: borders.xxl - 6,
};
const $wideRow: ViewStyle = { marginHorizontal: 8, paddingHorizontal: 4 };
/** No padding or minimum width: the texts of some languages need all the room. */
const $slot: ViewStyle = { flexGrow: 1, flexShrink: 1, minWidth: 0 };
const $action: ViewStyle = {
  height: 34,
  marginTop: 0,
  paddingLeft: 6,
  paddingRight: 0,
  justifyContent: 'center',
  backgroundColor: 'transparent',
};
const $tightAction: ViewStyle = { paddingLeft: 2 };
