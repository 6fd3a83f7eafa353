import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { DeliveryStatusValue } from '@/model/timeline';
import type { SenderIdentity, SenderVariant } from '../../logic/getSender';
import { AttachmentsCount } from './AttachmentsCount';
import { useSecondaryColor } from './useSecondaryColor';

type Props = {
  sender: SenderIdentity;
  /** The time as text. */
  timestamp: string;
  variant?: SenderVariant;
  count?: number;
  status?: DeliveryStatusValue;
};

/** The sender and the time of a mail. A bar at the edge of the card marks mails from the company. */
export function EmailSender({ sender, timestamp, variant = 'outbound', count = 0, status = 'SENT' }: Props) {
  const { accent, ink } = useColours();
  const { t } = useLocalization();
  const secondary = useSecondaryColor();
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
        {status === 'FAILED' && (
          // Hidden from screen readers: the notice below the card says the same.
          <Press role="none" isHidden hitSlop={MEDIUM_HIT_SLOP} onPress={() => haptic.medium()}>
            <Icon name="circleAlert" size={18} color={colors.lunar.alert} />
          </Press>
        )}
      </View>
      {!!sender.email && (
        <Text text={sender.email} numberOfLines={1} preset="Text xs" weight="regular" color={secondary} />
      )}
      <View style={$line}>
        <Text text={timestamp} numberOfLines={1} preset="Text xxs" weight="regular" color={secondary} />
        <AttachmentsCount count={count} />
      </View>
    </View>
  );
}

const $header: ViewStyle = { paddingHorizontal: spacing.md, paddingVertical: spacing.sm, gap: 2 };
const $line: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: spacing.xxs,
};
const $name = { flexShrink: 1 } as const;
const $bar: ViewStyle = {
  position: 'absolute',
  left: -2,
  top: spacing.sm,
  bottom: spacing.sm,
  width: 3,
  borderRadius: borders.thin,
  pointerEvents: 'none',
};
