import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';
import {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useColours } from '../theme/useColours';

/** Runs on the animation thread, so it may only use its argument and captured values. */
type Updater = (value: SharedValue<number>) => ViewStyle;

/**
 * Shows the line below a sheet's header while its list is scrolled. An `updater` can also show it for other reasons.
 */
export function useScrollDivider(updater?: Updater) {
  const { surface } = useColours();
  const value = useSharedValue(0);
  const opacityStyle: AnimatedStyle<ViewStyle> = useAnimatedStyle(() =>
    updater ? updater(value) : { opacity: withTiming(value.get()) },
  );
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isScrolled = nativeEvent.contentOffset.y > 0;
    if (isScrolled && value.get() === 0) value.set(1);
    // Browsers do not report when a scroll has ended, so hide the line as soon as the list is at its top.
    if (!isScrolled && value.get() === 1) value.set(0);
  };
  const handleScrollEnd = () => {
    if (value.get() === 1) value.set(0);
  };
  const dividerStyle = { height: 1, backgroundColor: surface };
  return { handleScroll, handleScrollEnd, opacityStyle, dividerStyle };
}
