/*
 * Lays a translucent white play icon over the whole parent and centres it there.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/design/theme/colors';

/** The play icon over the preview of a video. It is not pressable itself. */
export function PlayMark({ size }: { size: number }) {
  // Circle and triangle are one path. The even-odd rule leaves the triangle unfilled, so the
  // preview shows through it.
  return (
    <View style={$cover}>
      <Svg width={size} height={size} viewBox="0 0 24 24" opacity={0.8} aria-hidden>
        <Path
          d="M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22Zm-2.6 6.4c0-.7.8-1.1 1.4-.7l6.3 4.5c.5.4.5 1.2 0 1.6l-6.3 4.5c-.6.4-1.4 0-1.4-.7Z"
          fill={colors.greyscale.white}
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'` this layer would catch the presses meant for what lies below.
 */
const $cover: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
};
