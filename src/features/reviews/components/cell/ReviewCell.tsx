/*
 * Puts together the card of a review: logo, author, time, rating, comment and reply, with a badge
 * and a delete button for internal reviews. The type and the variant decide what is shown and
 * whether the card can be pressed. `Frame` draws the border and, where allowed, makes the whole
 * card a link to the review's screen.
 */
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { navigate } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { borders } from '@/design/theme/borders';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { type CustomerReview, ReviewTypes } from '@/model/review';
import { getName, isReviewReplyAvailable, MAX_COMMENT_NUM_OF_LINES } from '../../logic/reviewRules';
import { Delete } from './Delete';
import { Logo } from './Logo';
import { Private } from './Private';
import { Rating } from './Rating';
import { Reply } from './Reply';
import { WrittenAt } from './WrittenAt';

type Props = {
  review?: CustomerReview;
  /** "usual" for the list, where a press opens the review; "action" for the screen of the review itself. */
  variant?: 'usual' | 'action';
};

/** The card of one review. */
export const ReviewCell = deepMemo(function ReviewCell({ review, variant = 'usual' }: Props) {
  const { ink: color } = useColours();
  const { t } = useLocalization();
  // This has to stay below the hooks, as React needs the same hooks in the same order at each
  // render, with or without a review.
  if (!review) return null;
  const { id, type, author, rating, comment, createdAt, reply } = review;
  const isOpen = variant === 'action';
  const isInternal = type === ReviewTypes.internal;
  // In the list, a card opens only if its type supports replies; on its own screen it must not
  // open itself again. There the comment is shown in full and can be selected, while the list cuts
  // it after two lines. `!!comment` also drops an empty string, which React Native does not accept
  // directly inside a `View`. A reply appears in both variants, but its action button just on the
  // open screen.
  return (
    <Frame id={id} canOpen={!isOpen && isReviewReplyAvailable(type)}>
      <Logo type={type} />
      <View style={$column}>
        <View style={$header}>
          <Text
            text={getName(t, author)}
            numberOfLines={1}
            ellipsizeMode="tail"
            weight="medium"
            color={color}
            style={[text.reviewCommentPreview, $author]}
          />
          <WrittenAt time={createdAt} />
        </View>
        <Rating rating={rating} reviewType={type} />
        {isInternal && <Private />}
        {!!comment && (
          <Text
            text={comment}
            numberOfLines={isOpen ? undefined : MAX_COMMENT_NUM_OF_LINES}
            selectable={isOpen}
            color={color}
            style={[text.reviewComment, $comment]}
          />
        )}
        {reply && <Reply id={id} comment={reply.comment} createdAt={reply.updatedAt} canDelete={isOpen} />}
        {isInternal && <Delete id={id} />}
      </View>
    </Frame>
  );
});

/**
 * Both branches use the same style, so a card looks alike whether or not it can be pressed. Only
 * the id is passed in the navigation, not the review.
 */
function Frame({ id, canOpen, children }: { id: string; canOpen: boolean; children: ReactNode }) {
  const borderColor = useColours().line;
  const $look = [$frame, { borderColor }];
  if (!canOpen) return <View style={$look}>{children}</View>;
  return (
    // Not a button: the card can contain one, and a button must not contain another.
    <Press role="link" onPress={() => navigate('Review', { id })} style={$look}>
      {children}
    </Press>
  );
}

const $frame: ViewStyle = {
  flexDirection: 'row',
  gap: 12,
  marginTop: 10,
  marginHorizontal: 16,
  padding: 12,
  borderWidth: 1,
  borderRadius: borders.stack,
};
/**
 * Fills the width beside the logo, so that long comments wrap inside the card.
 */
const $column: ViewStyle = { flex: 1 };
const $header: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };
/**
 * The author takes the free width and is cut at the end, which leaves room for the time on the
 * right.
 */
const $author: TextStyle = { flex: 1 };
const $comment: TextStyle = { marginTop: 8, lineHeight: 20 };
