/*
 * Draws a pressable box with a bar at its left edge, a title, a text and, if there is a file, its
 * thumbnail after them. The theme and the variant together give the colours of the ground and the
 * bar, while the text colour depends on the theme alone. The box keeps no state: the caller hands
 * over finished texts and decides what a press does.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { useTheme } from '@/design/theme/useTheme';
import { $boxInBubble, getBubbleTextColor } from './bubble';
import { MediaThumbnail } from './MediaThumbnail';

type Props = {
  /** The name of its author. */
  title: string;
  description?: string;
  /** `type` is the content type. */
  attachment?: {
    id: string;
    url: string;
    thumbnailUrl?: string | null;
    filename: string;
    type?: string;
    blurhash?: string;
  };
  variant: 'inbound' | 'outbound';
  onPress: () => void;
};

/**
 * The colours with eight digits end in their opacity: 0F is 15 of 255, about 6 %, and 29 is 41 of
 * 255, about 16 %. The colour of the bubble therefore shows through the ground.
 */
const getLook = (key: ThemeKey, isInbound: boolean) =>
  isInbound
    ? {
        ground: adaptable(key, colors.lunar.dark230, '#0D0E110F'),
        bar: adaptable(key, colors.lunar.dark500, colors.greyscale.grey640),
      }
    : {
        ground: adaptable(key, colors.common.white15, '#1FB6FF29'),
        bar: adaptable(key, colors.common.white80, colors.primary.primary560),
      };

/** The quote of the answered message, at the top of a reply. */
export function RepliedMessageQuote({ title, description, attachment, variant, onPress }: Props) {
  const { key } = useTheme();
  const color = getBubbleTextColor(key);
  const { ground, bar } = getLook(key, variant === 'inbound');
  // `||` and not `??`, so that an empty description also gives way to the file name: '' with the
  // file "a.pdf" shows "a.pdf". Without either, the line is left out.
  const text = description || attachment?.filename;
  return (
    <Press feedback="dim" onPress={onPress} style={[$quote, { backgroundColor: ground }, attachment ? $fixed : $grown]}>
      <View style={[$bar, { backgroundColor: bar }]} />
      <View style={$texts}>
        {!!title && <Text preset="Text xs" text={title} numberOfLines={1} color={color} />}
        {!!text && <Text preset="Text xs" weight="regular" text={text} numberOfLines={3} color={color} />}
      </View>
      {attachment && (
        <MediaThumbnail
          id={attachment.id}
          url={attachment.url}
          thumbnailUrl={attachment.thumbnailUrl}
          blurhash={attachment.blurhash}
          type={attachment.type || 'document'}
          icon={{ size: 35 }}
        />
      )}
    </Press>
  );
}

/**
 * The bar is positioned absolutely and takes no room in the row, so the left padding keeps the
 * texts clear of it. The hidden overflow from `$boxInBubble` clips the bar at the rounded corners.
 */
const $quote: ViewStyle = {
  ...$boxInBubble,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  paddingLeft: 13,
  paddingRight: 10,
};
/**
 * With a thumbnail the height stays the same however many lines the text has. Without one the box
 * grows with its text, and `$grown` adds the space above and below.
 */
const $fixed: ViewStyle = { height: 86 };
const $grown: ViewStyle = { paddingVertical: 8 };
const $bar: ViewStyle = { position: 'absolute', left: 0, top: 0, bottom: 0, width: borders.thin };
/**
 * `minWidth: 0` lets the texts become narrower than their content in a browser, so that a long
 * word does not push the thumbnail out of the box.
 */
const $texts: ViewStyle = { flex: 1, minWidth: 0 };
