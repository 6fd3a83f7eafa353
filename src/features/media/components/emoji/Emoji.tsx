import { Image, type ImageSource } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { type EmojiEntry, toUnified } from '@/model/emoji';
import { settings } from '@/platform/settings';

type Props = {
  data: EmojiEntry & { localImage?: ImageSource };
  name: string;
  onPress?: (emoji: EmojiEntry) => void;
  onLongPress?: (emoji: EmojiEntry) => void;
  /**
   * If false, shows a picture instead of the phone's own character: `localImage`, or one from the address that the build
   * sets for them. Without either, it still shows the character.
   */
  native?: boolean;
  size: number;
  style?: StyleProp<ViewStyle>;
};

/** One emoji to press. */
export function Emoji({ data, name, onPress, onLongPress, native = true, size, style }: Props) {
  const { char, localImage } = data;
  const address = settings.EMOJI_PICTURES_URL;
  const picture = localImage ?? (address ? { uri: `${address}${toUnified(char)}.png` } : undefined);
  return (
    <Press
      feedback="shrink"
      label={`${char} ${name}`}
      disabled={!onPress && !onLongPress}
      onPress={() => onPress?.(data)}
      onLongPress={onLongPress && (() => onLongPress(data))}
      style={[$cell, style]}
    >
      {native || !picture ? (
        <Text text={char} style={{ fontSize: size, lineHeight: size * 1.3 }} />
      ) : (
        <Image source={picture} cachePolicy="none" style={{ width: size, height: size }} />
      )}
    </Press>
  );
}

const $cell: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
