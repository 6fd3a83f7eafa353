import type { ViewStyle } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { colorPalette } from '@/design/theme/palette';
import { useTheme } from '@/design/theme/useTheme';
import { clamp } from '@/model/clamp';
import type { EmojiEntry } from '@/model/emoji';
import { Emoji } from './Emoji';

type Props = {
  emoji: EmojiEntry;
  name: string;
  /** The centre (`x`) and the top (`y`) of the pressed emoji, relative to the visible part of the list. */
  place: { x: number; y: number };
  /** The width of `EmojiInput`. */
  width: number;
  fontSize: number;
  onPress: (emoji: EmojiEntry) => void;
};

/** The skin colours of an emoji, shown above it. */
export function ToneBar({ emoji, name, place, width, fontSize, onPress }: Props) {
  const { key } = useTheme();
  const barWidth = width * 0.6;
  const height = fontSize + 20;
  const left = clamp(place.x - barWidth / 2, EDGE, width - barWidth - EDGE);
  // There is no room above the first line, so there it covers the emoji.
  const top = Math.max(place.y - height, 0);
  const backgroundColor = adaptable(key, colors.lunar.dark230, colorPalette.input);
  return (
    <Animated.View
      entering={FadeInDown.duration(300)}
      style={[$bar, { left, top, width: barWidth, height, backgroundColor }]}
    >
      {emoji.tones?.map((tone, _, tones) => (
        <Emoji
          key={tone.char}
          data={tone}
          name={name}
          size={fontSize}
          onPress={onPress}
          style={{ width: barWidth / tones.length, height }}
        />
      ))}
    </Animated.View>
  );
}

const EDGE = 10;
const $bar: ViewStyle = {
  position: 'absolute',
  flexDirection: 'row',
  borderRadius: 10,
  boxShadow: '0 4px 16px rgba(13, 14, 17, 0.25)',
};
