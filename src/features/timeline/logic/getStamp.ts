/*
 * Turns the state of a message into the props of its stamp, with the side of the message deciding
 * about status and colour.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import type { TimelineMessage } from '@/model/timeline';
import type { DeliveryStampProps } from '../components/items/DeliveryStamp';
import type { SenderVariant } from './getSender';

/** The time and the delivery status to show on a message. Undefined for a message that was never sent. */
export function getStamp(
  { deliveryStatus, timestamp }: Pick<TimelineMessage, 'deliveryStatus' | 'timestamp'>,
  variant: SenderVariant,
  theme: ThemeKey,
): DeliveryStampProps | undefined {
  if (deliveryStatus === 'FAILED') return undefined;
  // A missing status counts as 'UNREAD' too. Only outbound messages pass their status on, and only
  // inbound ones set `color`: for the others `false` is spread, which adds no field.
  return {
    timestamp: new CorvalineDate(timestamp).forMessage('MESSAGE'),
    readStatus: deliveryStatus === 'READ' ? 'READ' : 'UNREAD',
    variant: 'light',
    status: variant === 'outbound' ? deliveryStatus : undefined,
    ...(variant === 'inbound' && { color: adaptable(theme, colors.lunar.dark740, colors.lightmode.text.darkGrey) }),
  };
}
