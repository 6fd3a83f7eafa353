/*
 * Shows the header of a mail: name, address if known, time and file count. It has no press
 * handling or state of its own; the mail row wraps it in the pressable area and passes a count of
 * 0 while the mail is expanded, which hides the count here.
 */
import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { DeliveryStatusValue } from '@/model/timeline';
import type { SenderIdentity, SenderVariant } from '../../logic/getSender';
import { AttachmentsCount } from './AttachmentsCount';

type Props = {
  /**
   * An empty or missing name is replaced by a localized text, and without an email address that
   * line is left out.
   */
  sender: SenderIdentity;
  /** The time as text. */
  timestamp: string;
  /**
   * Only 'outbound' changes the header: it adds the bar.
   */
  variant: SenderVariant;
  /** The number of files. */
  count: number;
  /**
   * Only 'FAILED' has an effect here, a warning icon beside the name.
   */
  status?: DeliveryStatusValue;
};

/** The sender and the time of a mail. A bar at the edge of the card marks mails from the company. */
export function EmailSender({ sender, timestamp, variant, count, status }: Props) {
  const { accent, ink, softInk } = useColours();
  const { t } = useLocalization();
  return (
    <View style={$header}>
      {variant === 'outbound' && <View style={[$bar, { backgroundColor: accent }]} />}
      <View style={$line}>
        <Text
          text={sender.name || t.common.unknownName()}
          numberOfLines={1}
          preset="Text sm"
          size="lg"
          color={ink}
          style={$name}
        />
        {status === 'FAILED' && <Icon name="circleAlert" size={18} color={colors.lunar.alert} />}
      </View>
      {!!sender.email && (
        <Text text={sender.email} numberOfLines={1} preset="Text xs" weight="regular" color={softInk} />
      )}
      <View style={$line}>
        <Text text={timestamp} numberOfLines={1} preset="Text xxs" weight="regular" color={softInk} />
        <AttachmentsCount count={count} />
      </View>
    </View>
  );
}

const $header: ViewStyle = { paddingHorizontal: spacing.md, paddingVertical: spacing.sm, gap: 2 };
/**
 * Pushes the two parts of a line to opposite edges. With one part, that part stays at the start.
 */
const $line: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: spacing.xxs,
};
/**
 * React Native does not shrink items by default. Without this a long name would push the warning
 * icon out of the line instead of being cut off.
 */
const $name = { flexShrink: 1 } as const;
/**
 * Placed absolutely, so it takes no room from the texts. It reaches from 2 points outside the
 * header to 1 point inside, and its height follows from `top` and `bottom`. Presses on it go
 * through to the header.
 */
const $bar: ViewStyle = {
  position: 'absolute',
  left: -2,
  top: spacing.sm,
  bottom: spacing.sm,
  width: 3,
  borderRadius: borders.thin,
  pointerEvents: 'none',
};
