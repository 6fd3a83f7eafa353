import type { ViewStyle } from 'react-native';
import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Press } from '@/design/buttons/Press';
import { SUPER_BIG_HIT_SLOP } from '@/design/theme/constants';
import { useControlLabels } from '@/i18n/controlLabels';
import { Arrow, type ArrowType, ArrowTypes } from './Arrow';

type Props = { type: ArrowType; isShown: boolean; onPress: () => void };

/** Goes to the next or previous file. It fades with the other controls. */
export function ArrowButton({ type, isShown, onPress }: Props) {
  const labels = useControlLabels();
  const { height } = useWindowDimensions();
  const isNext = type === ArrowTypes.next;
  const $faded = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration: 300 }) }));
  return (
    <Animated.View
      pointerEvents={isShown ? 'box-none' : 'none'}
      aria-hidden={!isShown}
      style={[$place, { top: height * 0.4 - HEADER }, isNext ? { right: 0 } : { left: 0 }, $faded]}
    >
      <Press
        feedback="dim"
        label={isNext ? labels.newer : labels.older}
        isHidden={!isShown}
        hitSlop={SUPER_BIG_HIT_SLOP}
        onPress={onPress}
      >
        <Arrow type={type} />
      </Press>
    </Animated.View>
  );
}

/** The height of the header, since the position is measured from the top of the screen. */
const HEADER = 66;
const $place: ViewStyle = { position: 'absolute', zIndex: 2 };
