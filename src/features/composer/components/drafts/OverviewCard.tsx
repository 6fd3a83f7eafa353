/*
 * Draws one entry as a card of fixed height: the channel, the contact with the inbox, a one-line
 * preview and the time. The caller passes finished strings and flags, so the card loads nothing
 * and serves drafts and sent messages alike. The card's style and `ROW_HEIGHT` come from the same
 * two constants, which keeps the height that a list reckons with equal to the one drawn.
 * `DraftsLoader` reuses the card's style, so a placeholder takes up the same room.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Channel } from '@/design/shared/Channel';
import { Chip } from '@/design/shared/Chip';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { Loading } from '@/design/sheet/Loading';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { getConversationType } from '@/features/contacts/logic/newConversation';
import type { DraftRecipient } from '@/model/draft';

/**
 * With the gap this makes rows of 88 + 10 = 98. Being fixed, it does not grow with the content:
 * another line of text needs a higher card.
 */
const CARD_HEIGHT = 88;
const GAP = 10;
/** The height of a card with the gap below it. */
export const ROW_HEIGHT = CARD_HEIGHT + GAP;

/**
 * Holds no id and no draft: what a press does is decided wholly by the callbacks.
 */
type Props = {
  recipient: DraftRecipient;
  isNote: boolean;
  /**
   * Has no visible effect on a note, whose own icon takes the place of the paper clip.
   */
  hasFiles: boolean;
  /**
   * Trimmed before it is drawn, as a leading line break would leave the single visible line blank.
   */
  preview: string;
  time: string;
  /** True after a press, until the conversation can be opened. */
  isLoading?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

/** The card of a draft or of a sent message. */
export function OverviewCard({ recipient, isNote, hasFiles, preview, time, isLoading, onPress, onLongPress }: Props) {
  const { key } = useTheme();
  const { hint: quiet, ink: color, line: borderColor } = useColours();
  // Depends on the theme, so it is built on each render and laid over the fixed `$chip`.
  const chip = { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey950) };
  const note = adaptable(key, colors.note.dark, colors.darkmode.note.medium);
  return (
    <Press feedback="dim" onPress={onPress} onLongPress={onLongPress} style={[$card, { borderColor }]}>
      <Channel type={getConversationType(recipient.channel.type)} size={32} />
      <View style={$column}>
        <View style={$line}>
          <Text
            preset="Body mb"
            weight="semiBold"
            numberOfLines={1}
            text={recipient.contact.displayName}
            color={color}
            style={$shrinking}
          />
          {!!recipient.inbox.name && (
            <Chip title={recipient.inbox.name} style={[$chip, chip]} textStyle={{ color: quiet }} />
          )}
        </View>
        <View style={$line}>
          {isNote && <Icon name="stickyNote" size={14} color={note} />}
          {!isNote && hasFiles && <Icon name="paperclip" size={14} color={quiet} />}
          <Text
            preset="Text sm"
            weight="regular"
            numberOfLines={1}
            text={preview.trim()}
            color={quiet}
            style={$preview}
          />
        </View>
        <Text preset="Text xs" weight="regular" numberOfLines={1} text={time} color={quiet} />
      </View>
      {isLoading && <Loading size="small" color="transparent" />}
    </Press>
  );
}

/** The placeholder of a card while the list loads. */
export const DraftsLoader = () => (
  <SkeletonContainer style={[$card, $skeleton]}>
    <View style={$round} />
    <View style={$bars}>
      <View style={$line}>
        <View style={[$bar, { width: '45%' }]} />
        <View style={[$bar, { width: '20%' }]} />
      </View>
      <View style={[$bar, { width: '80%' }]} />
      <View style={[$bar, { width: '35%' }]} />
    </View>
  </SkeletonContainer>
);

/**
 * The gap is a margin below the card, not a property of the list, which is why `ROW_HEIGHT` has to
 * include it. Any further vertical margin would have to be added there too.
 */
const $card: ViewStyle = {
  height: CARD_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  marginHorizontal: 16,
  marginBottom: GAP,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: borders.stack,
};
/**
 * Takes the width between the channel icon and the loading mark, and gives the lines inside a
 * limit at which they are cut.
 */
const $column: ViewStyle = { flex: 1, gap: 3 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
/**
 * Lets a long contact name give way to the inbox chip, which does not shrink.
 */
const $shrinking = { flexShrink: 1 };
/** Shrinks the preview instead of the mark before it. */
const $preview = { flex: 1 };
/**
 * Without a limit a long inbox name could push the contact's name out of the line. At 55% at least
 * some of the name stays visible.
 */
const $chip: ViewStyle = { flexShrink: 0, maxWidth: '55%' };
/**
 * Overrides the border of `$card`, so it must come after it in the style array. The height stays
 * 88, because it includes the border.
 */
const $skeleton: ViewStyle = { borderWidth: 0 };
/**
 * As large as the channel icon of a real card; a radius of half the width makes it a circle.
 */
const $round: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
/**
 * Three lines of 13 with two gaps of 9 make 57, which fits into the 88 of the card.
 */
const $bars: ViewStyle = { flex: 1, gap: 9 };
const $bar: ViewStyle = { height: 13, borderRadius: borders.sm };
