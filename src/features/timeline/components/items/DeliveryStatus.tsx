/*
 * Turns a delivery status into a tick and colours it by read status, variant and theme. The check
 * for whether a status takes room is separate from the drawing, because the stamp's width is
 * computed from it without rendering. Both go through the same lookup, so the reserved width and
 * the drawn mark agree.
 */
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import type { DeliveryStatusValue, ReadStatusValue } from '@/model/timeline';

export type DeliveryStatusProps = {
  status?: DeliveryStatusValue;
  readStatus?: ReadStatusValue;
  /** "light" is for coloured backgrounds and pictures. */
  variant?: 'default' | 'light';
};

/**
 * A status without an entry has no icon. DELIVERED and READ share the double tick: the colour
 * tells them apart, and it follows readStatus, not this status.
 */
const marks: Partial<Record<DeliveryStatusValue, IconComponent>> = {
  SENT: icons.check,
  DELIVERED: icons.checkCheck,
  READ: icons.checkCheck,
};

/**
 * Shared by the icon and the empty room, so replacing one with the other does not move the time
 * beside it.
 */
const SIZE = 15;

/** The icon of a status. Some have none. */
const getMark = (status?: DeliveryStatusValue) => (status ? marks[status] : undefined);

/** Whether the status takes the room of an icon. A message on its way does: its bubble must not grow with the tick. */
export const hasDeliveryMark = (status?: DeliveryStatusValue) => status === 'LOADING' || getMark(status) !== undefined;

export const DeliveryStatus = deepMemo(function DeliveryStatus({
  status,
  readStatus = 'UNREAD',
  variant = 'default',
}: DeliveryStatusProps) {
  const { key } = useTheme();
  const labels = useControlLabels();
  const Mark = getMark(status);
  // LOADING has no icon but takes room, so it draws an empty box of 15 by 15. FAILED or no status
  // at all draws nothing.
  if (!Mark) return hasDeliveryMark(status) ? <View style={$room} /> : null;
  const isRead = readStatus === 'READ';
  const color =
    variant === 'light'
      ? adaptable(
          key,
          isRead ? colors.primary.primary300 : 'rgba(255,255,255,0.64)',
          isRead ? colors.primary.primary560 : colors.lightmode.text.lightGrey,
        )
      : adaptable(
          key,
          isRead ? colors.primary.blue480 : colors.lunar.dark500,
          isRead ? colors.primary.primary560 : colors.lunar.dark500,
        );
  const unread = status === 'SENT' ? labels.sent : labels.delivered;
  return (
    <View role="img" aria-label={isRead ? labels.read : unread}>
      <Mark size={SIZE} color={color} strokeWidth={2.2} />
    </View>
  );
});

/**
 * Must stay the size of the icon, for the reason given at SIZE.
 */
const $room: ViewStyle = { width: SIZE, height: SIZE };
