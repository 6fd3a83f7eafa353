/*
 * Puts the message that a thread belongs to above a row with an arrow and the number of replies.
 * The caller renders the message and passes it as children, so the header knows nothing of how
 * messages look. Arrow and text share the hint colour.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { toShownCount } from '../badge/Badge';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { useColours } from '../theme/useColours';
import { Pointer } from './Pointer';

type Props = {
  /** The message that the thread belongs to. */
  children?: ReactNode;
  /**
   * Shortened by `toShownCount`, the helper of `Badge`, before it goes into the translated text.
   */
  repliesCount: number;
};

/** Shown above a thread's replies: the message that they answer, and their number. */
export function ThreadHeader({ children, repliesCount }: Props) {
  const { t } = useLocalization();
  const color = useColours().hint;
  // The row stays without replies, and its padding of 11 + 9 = 20 then separates the message from
  // what follows. The comparison with 0 matters: `repliesCount && …` would yield a bare 0, which
  // React Native does not accept outside of a text.
  return (
    <>
      {children}
      <View style={$row}>
        {repliesCount > 0 && (
          <>
            <Pointer color={color} style={$pointer} />
            <Text
              text={t.teamchat.chat.timeline.replies.count(toShownCount(repliesCount))}
              style={[text.attachmentTitle, { color }]}
            />
          </>
        )}
      </View>
    </>
  );
}

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingTop: 11,
  paddingBottom: 9,
  paddingHorizontal: 24,
};
/**
 * Removes the default margin of `Pointer`. With it, the arrow would take 62 instead of 30 in
 * height and push the text away.
 */
const $pointer: ViewStyle = { margin: 0 };
