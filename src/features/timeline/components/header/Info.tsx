import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { useCanSendMessage } from '../../hooks/useCanSendMessage';
import { useExpirationTimeUpdater } from '../../hooks/useExpirationTimeUpdater';

type Props = { conversationId?: string; openUntil?: string | null; title?: string };

/** The line under the name: a title, or how long the customer may still be answered. */
export const Info = deepMemo(function Info({ conversationId, openUntil, title }: Props) {
  const color = adaptable(useTheme().key, colors.lunar.dark740, colors.lightmode.text.grey);
  const { countdownText } = useExpirationTimeUpdater({
    expirationTime: openUntil ? new CorvalineDate(openUntil).time() : undefined,
    isClosed: !useCanSendMessage(conversationId),
  });
  const text = title || countdownText;
  return text ? <Text preset="Text xxs" weight="regular" numberOfLines={1} color={color} text={text} /> : null;
});
