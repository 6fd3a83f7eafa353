import type { ViewStyle } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import type { EmojiEntry } from '@/model/emoji';
import { Emoji } from './Emoji';

type Props = {
  emoji: EmojiEntry;
  name: string;
  /** The middle of the pressed emoji, and its top edge, within the keyboard. */
  place: { x: number; y: number };
  /** Of the keyboard. */
  width: number;
  fontSize: number;
  onPress: (emoji: EmojiEntry) => void;
};

/** The colours of skin that an emoji can take, right above it. */
export function ToneBar({ emoji, name, place, width, fontSize, onPress }: Props) {
  const { key } = useTheme();
  const barWidth = width * 0.6;
  const height = fontSize + 20;
  const left = Math.min(Math.max(place.x - barWidth / 2, EDGE), width - barWidth - EDGE);
  // Above the first line there is no room: there it covers the emoji that it belongs to.
  const top = Math.max(place.y - height, 0);
  const backgroundColor = adaptable(key, colors.lunar.dark230, '#F3F5F8');
  return (
    <Animated.View
      entering={FadeInDown.duration(300)}
      style={[$bar, { left, top, width: barWidth, height, backgroundColor }]}
    >
      {emoji.tones?.map((tone) => (
        <Emoji
          key={tone.char}
          data={tone}
          name={name}
          size={fontSize}
          onPress={onPress}
          style={{ width: barWidth / 5, height }}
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
