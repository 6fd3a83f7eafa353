import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import type { TimelineMessage } from '@/model/timeline';
import type { DeliveryStampProps } from '../components/items/DeliveryStamp';
import type { SenderVariant } from './getSender';

/** Time and delivery of a message, as its bubble and its files show them: nothing for one that never went out. */
export function getStamp(
  { deliveryStatus, timestamp }: Pick<TimelineMessage, 'deliveryStatus' | 'timestamp'>,
  variant: SenderVariant,
  theme: ThemeKey,
): DeliveryStampProps {
  if (deliveryStatus === 'FAILED') return {};
  return {
    timestamp: new CorvalineDate(timestamp).forMessage('MESSAGE'),
    readStatus: deliveryStatus === 'READ' ? 'READ' : 'UNREAD',
    variant: 'light',
    status: variant === 'outbound' ? deliveryStatus : undefined,
    ...(variant === 'inbound' && { color: adaptable(theme, colors.lunar.dark740, colors.lightmode.text.darkGrey) }),
  };
}
