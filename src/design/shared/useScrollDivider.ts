import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';
import {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useColours } from '../theme/useColours';

/** Runs on the animation thread: it may read only the value and what it captured. */
type Updater = (value: SharedValue<number>) => ViewStyle;

/** Shows the line under a sheet's header while its list is scrolled. An updater may keep it shown for other reasons. */
export function useScrollDivider(updater?: Updater) {
  const { surface } = useColours();
  const value = useSharedValue(0);
  const opacityStyle: AnimatedStyle<ViewStyle> = useAnimatedStyle(() =>
    updater ? updater(value) : { opacity: withTiming(value.get()) },
  );
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isScrolled = nativeEvent.contentOffset.y > 0;
    if (isScrolled && value.get() === 0) value.set(1);
    // Browsers never tell the end of a momentum: there the line goes when the list is back at its top.
    if (!isScrolled && value.get() === 1) value.set(0);
  };
  const handleScrollEnd = () => {
    if (value.get() === 1) value.set(0);
  };
  const dividerStyle = { height: 1, backgroundColor: surface };
  return { handleScroll, handleScrollEnd, opacityStyle, dividerStyle };
}
