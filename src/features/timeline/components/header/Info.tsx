/*
 * Shows one line of text, or nothing if there is neither a title nor a countdown. The countdown
 * hook runs even when a title hides its result, because hooks must not be called conditionally.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useCanSendMessage } from '../../hooks/useCanSendMessage';
import { useExpirationTimeUpdater } from '../../hooks/useExpirationTimeUpdater';

type Props = { conversationId?: string; openUntil?: string | null; title?: string };

/** The line below the name: a title, or the time left to answer the customer. */
export const Info = deepMemo(function Info({ conversationId, openUntil, title }: Props) {
  const color = useColours().hint;
  // Without `openUntil` there is no expiration time; a conversation in which no message can be
  // sent counts as closed.
  const { countdownText } = useExpirationTimeUpdater({
    expirationTime: openUntil ? new CorvalineDate(openUntil).time() : undefined,
    isClosed: !useCanSendMessage(conversationId),
  });
  // `||` lets an empty title give way to the countdown as well.
  const text = title || countdownText;
  return text ? <Text preset="Text xxs" weight="regular" numberOfLines={1} color={color} text={text} /> : null;
});
