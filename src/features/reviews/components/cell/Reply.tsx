/*
 * Draws a reply as a bubble beside a pointer, with its text, its time and, if allowed, a button
 * for more actions. The text is cut at the portal's translation markers, which are then set in a
 * heavier weight. The component changes nothing itself: the button passes the id to
 * `openReplyActions`.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Pointer } from '@/design/headers/Pointer';
import { Icon } from '@/design/icons/Icon';
import { splitAt } from '@/design/text/Marked';
import { PlainText } from '@/design/text/PlainText';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { typography } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { openReplyActions } from '../../actions/deletions';
import { WrittenAt } from './WrittenAt';

/** The portal separates a reply and its translation by these texts. */
const MARKERS = ['(Translated by Google)', '(Original)'];

/**
 * `id` is that of the review, as a reply has none of its own here. `ReviewCell` passes the reply's
 * `updatedAt` as `createdAt`, and allows deleting just on the review's own screen.
 */
type Props = { id: string; comment: string; createdAt?: string; canDelete: boolean };

/** The company's reply to a review. */
export const Reply = deepMemo(function Reply({ id, comment, createdAt, canDelete }: Props) {
  const { key } = useTheme();
  const { hint: quiet, ink: color } = useColours();
  const { t } = useLocalization();
  const backgroundColor = adaptable(key, colors.lunar.dark150, colors.greyscale.grey950);
  // This relies on `splitAt` returning plain text and markers in turn, beginning with text.
  // "Thanks (Original) Danke" becomes "Thanks ", "(Original)" and " Danke", so the marker has the
  // odd index 1. A reply without markers stays one plain part.
  const parts = splitAt(comment, MARKERS).map((part, index) =>
    index % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity
      <PlainText key={index} style={$marker}>
        {part}
      </PlainText>
    ) : (
      part
    ),
  );
  // The time disappears when `createdAt` is missing. The button has just an icon, so its label
  // gives screen readers a name for it.
  return (
    <View style={$row}>
      <Pointer color={quiet} style={$pointer} />
      <View style={[$bubble, { backgroundColor }]}>
        <View style={$texts}>
          <Text text={parts} color={color} style={[text.reviewComment, $comment]} />
          <WrittenAt time={createdAt} />
        </View>
        {canDelete && (
          <Press
            label={t.reviews.reply.delete()}
            hitSlop={MEDIUM_HIT_SLOP}
            onPress={() => openReplyActions(id)}
            style={$more}
          >
            <Icon name="ellipsis" size={22} color={quiet} />
          </Press>
        )}
      </View>
    </View>
  );
});

const $row: ViewStyle = { flexDirection: 'row', marginTop: 10 };
const $pointer: ViewStyle = { width: 19, height: 19, margin: 0, marginTop: 8, marginRight: 8 };
const $bubble: ViewStyle = { flex: 1, flexDirection: 'row', gap: 8, padding: 10, borderRadius: borders.stack };
/**
 * Takes the width that the button leaves over, so long replies wrap instead of pushing it out of
 * the bubble.
 */
const $texts: ViewStyle = { flex: 1, gap: 4 };
const $comment: TextStyle = { lineHeight: 19 };
const $marker: TextStyle = { fontWeight: typography.weights.semiBold };
/**
 * A fixed box of 24 centres the icon of 22; the hit slop enlarges the area that can be touched.
 */
const $more: ViewStyle = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' };
