import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { spacing } from '@/design/theme/spacing';
import type { ThemeKey } from '@/design/theme/themes';
import { useTheme } from '@/design/theme/useTheme';
import { Media } from '@/features/media/components/Media';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageAttachmentRowProps } from './types';

const DeliveryStamp = onFirstUse(async () => (await import('../items/DeliveryStamp')).DeliveryStamp);

const getOutboundLook = (key: ThemeKey) => ({
  ground: adaptable(key, '#0B3A52', colors.primary.primary960),
  box: adaptable(key, '#0F4D6C', colors.primary.primary900),
  icon: adaptable(key, colors.primary.blue480, colors.primary.primary560),
});

const getInboundLook = (key: ThemeKey) => ({
  ground: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930),
  box: adaptable(key, colors.lunar.dark230, colors.greyscale.grey870),
  icon: undefined,
});

/** A file of a message as a row: the mark of its kind, its name, its kind. */
export const MessageAttachmentRow = deepMemo(function MessageAttachmentRow({
  title = ' ',
  contentType = ' ',
  style,
  disabled = false,
  iconStyle = {},
  preset,
  onPress,
  onLongPress,
  sender,
  descriptionStyle,
}: MessageAttachmentRowProps) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const look = preset === 'outbound' ? getOutboundLook(key) : getInboundLook(key);
  const { size = 32, color = look.icon, ...$given } = iconStyle;
  return (
    <Press
      feedback="dim"
      disabled={disabled}
      role={onPress ? 'button' : 'none'}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[$row, { backgroundColor: look.ground }, style]}
    >
      <Media contentType={contentType} size={size} color={color} style={[{ backgroundColor: look.box }, $given]} />
      <View style={$texts}>
        <Text
          text={title}
          numberOfLines={1}
          style={text.attachmentTitle}
          color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
        />
        <View style={$detail}>
          <Text
            text={t.attachments.overview.getType(contentType)}
            numberOfLines={1}
            color={adaptable(key, colors.lunar.dark740, colors.lightmode.text.darkGrey)}
            style={[text.attachmentType, $type, descriptionStyle]}
          />
          {hasStamp(sender) && <DeliveryStamp {...sender} />}
        </View>
      </View>
    </Press>
  );
});

export const hasStamp = (sender?: object) => Object.keys(sender ?? {}).length > 0;

const $row: ViewStyle = {
  height: 52,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xs,
  paddingHorizontal: spacing.xs,
  borderRadius: borders.lg,
};
const $texts: ViewStyle = { flex: 1, minWidth: 0 };
const $detail: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs };
const $type: ViewStyle = { flex: 1 };
