/*
 * Draws a card with the title and description of an advertisement and, if there is an attachment,
 * its preview. With a link the whole card is pressable and opens it; without one it is disabled
 * and has no role, so that it does not pass for a link. Missing texts are drawn as empty ones.
 */
import { View, type ViewStyle } from 'react-native';
import { openUrl } from '@/core/helpers/openUrl';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { $boxInBubble, getBubbleTextColor } from './bubble';
import { MediaThumbnail } from './MediaThumbnail';

/**
 * `type` only selects the kind of thumbnail: anything other than `VIDEO`, including null, is
 * treated as a picture.
 */
type Props = {
  /** The picture or video of the advertisement. `url` is always the address of a picture. */
  attachment?: { type?: 'VIDEO' | 'IMAGE' | null; url: string };
  title?: string | null;
  description?: string | null;
  /** The web address of the advertisement. */
  link?: string | null;
};

/** The advertisement through which the customer has started the conversation. */
export function Ad({ attachment, title, description, link }: Props) {
  const { key } = useTheme();
  const { softInk } = useColours();
  return (
    <Press
      feedback="dim"
      role={link ? 'link' : 'none'}
      disabled={!link}
      onPress={link ? () => void openUrl(link) : undefined}
      style={[$card, { backgroundColor: adaptable(key, colors.lunar.dark230, '#0D0E110F') }]}
    >
      <View style={$texts}>
        <Text preset="Text sm" text={title ?? ''} numberOfLines={1} color={getBubbleTextColor(key)} />
        <Text preset="Text xs" weight="regular" text={description ?? ''} numberOfLines={3} color={softInk} />
      </View>
      {attachment && (
        <MediaThumbnail
          thumbnailUrl={attachment.url}
          type={attachment.type === 'VIDEO' ? 'video/mp4' : 'image/jpg'}
          container={$preview}
          style={$preview}
          icon={{ size: 27 }}
        />
      )}
    </Press>
  );
}

/**
 * The spread comes first so that the values after it win. Of the height of 100, the padding takes
 * 10 above and below, which leaves 80, the height of the preview.
 */
const $card: ViewStyle = { ...$boxInBubble, height: 100, flexDirection: 'row', gap: 10, padding: 10 };
/**
 * Takes the width beside the preview; `minWidth: 0` lets long texts be cut off instead of widening
 * the card.
 */
const $texts: ViewStyle = { flex: 1, minWidth: 0, gap: 2 };
/**
 * Used for both the container and the picture, so that they have the same size.
 */
const $preview: ViewStyle = { width: 80, height: 80 };
