import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useColours } from '../theme/useColours';

/**
 * The line below a sheet's header. It shows as soon as the list is scrolled away from its top, and goes when the momentum of
 * a scroll ends or the list is back at its top.
 */
export function useScrollDivider() {
  const { surface } = useColours();
  const value = useSharedValue(0);
  const opacityStyle = useAnimatedStyle(() => ({ opacity: withTiming(value.get()) }));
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
