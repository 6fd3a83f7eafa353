/*
 * Draws the pressable line below a message that sums up its thread: faces, number of replies, time
 * of the latest one and number of unread ones. The first three come from the props, while the
 * unread count is read from the store by the id of the thread. Each part appears only if it has
 * something to show, so the line can hold fewer than four.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAppSelector } from '@/core/store/store';
import { getUnreadChatCount } from '@/core/unread/selectors';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ThreadReplies } from '@/model/teamChat';
import { openThread } from '../../actions/openThread';
import { Row } from './Row';

/**
 * The fields of the replies are optional, since a record can be empty: `total` then falls back to
 * 0 and no count is drawn.
 */
type Props = Partial<ThreadReplies> & {
  /** The id of the chat. */
  id: string;
  /** The id of the thread's first message. */
  threadId: string;
  onLongPress?: () => void;
};

/** The highest count that is shown in full. Higher ones are shown as "99+". */
const MOST = 100;
/**
 * Gives a number or a text: 100 stays 100, and 101 becomes "99+". Both the total and the unread
 * count pass through it.
 */
const toCount = (count: number) => (count > MOST ? '99+' : count);

/** The summary of a thread below its message: who has replied, how often and when. A press opens the thread. */
export function Replies({ participants, latestReply, total = 0, id, threadId, onLongPress }: Props) {
  const { softInk: quiet } = useColours();
  const { t } = useLocalization();
  const texts = t.teamchat.chat.timeline.replies;
  const unread = useAppSelector((state) => getUnreadChatCount(state, threadId));
  return (
    <Press
      feedback="dim"
      hitSlop={MEDIUM_HIT_SLOP}
      onPress={withHaptic(() => openThread(id, threadId))}
      onLongPress={onLongPress}
      style={$replies}
    >
      <Row users={participants} />
      {total > 0 && <Text preset="Text xs" decoration="link" text={texts.count(toCount(total))} color={quiet} />}
      {!!latestReply && (
        <Text preset="Text xxs" weight="medium" text={new CorvalineDate(latestReply).hhmm()} color={quiet} />
      )}
      {unread > 0 && (
        <View style={$new}>
          <View style={$dot} />
          <Text preset="Text xs" weight="bold" text={texts.new(toCount(unread))} color={colors.lunar.error} />
        </View>
      )}
    </Press>
  );
}

/**
 * `alignSelf` keeps the pressable area as wide as its contents instead of stretching it over the
 * whole column.
 */
const $replies: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  alignSelf: 'flex-start',
  columnGap: 8,
  rowGap: 4,
  marginTop: 12,
};
const $new: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 5 };
const $dot: ViewStyle = { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.lunar.error };
