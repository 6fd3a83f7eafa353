import { type ColorValue, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { DeliveryStatus, type DeliveryStatusProps, hasDeliveryMark } from './DeliveryStatus';

export type DeliveryStampProps = DeliveryStatusProps & {
  /** The time as text. */
  timestamp: string;
  color?: ColorValue;
};

/** The time and the delivery status of a message. */
export const DeliveryStamp = deepMemo(function DeliveryStamp({
  timestamp,
  color,
  status,
  readStatus,
  variant = 'default',
}: DeliveryStampProps) {
  const { key } = useTheme();
  const ownColor =
    variant === 'light' ? adaptable(key, colors.common.white80, colors.lightmode.text.darkGrey) : colors.lunar.dark500;
  return (
    <View style={$stamp}>
      <Text preset="Text micro" weight="medium" text={timestamp} numberOfLines={1} color={color || ownColor} />
      <DeliveryStatus status={status} readStatus={readStatus} variant={variant} />
    </View>
  );
});

const $stamp: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 3 };

/** The width of a time such as "23:59". */
const TIME_WIDTH = 28;
/** The width of the delivery status, with the space before it. */
const MARK_WIDTH = 18;
const SPACE_BEFORE = 8;

/** The width that the stamp needs at the end of the text's last line, with the space before it. */
export const getStampSpace = (status?: DeliveryStatusProps['status']) =>
  SPACE_BEFORE + TIME_WIDTH + (hasDeliveryMark(status) ? MARK_WIDTH : 0);
