/*
 * Draws a file as a row in one of two forms, chosen by content type. A sound gets the VoiceMessage
 * player, and other files get an icon, a name, a type and, if given, a stamp. Colours start from
 * the preset and the theme, and the caller's `style` and `iconStyle` are applied after them.
 * AttachmentFile uses it for files without a preview, and PdfPreview uses it as the header of its
 * card.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { spacing } from '@/design/theme/spacing';
import type { ThemeKey } from '@/design/theme/themes';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { Media } from '@/features/media/components/Media';
import { useLocalization } from '@/i18n/useLocalization';
import { isAudio } from '@/model/fileKinds';
import { getBubbleColor } from '../items/bubble';
import type { MessageAttachmentRowProps } from './types';

const DeliveryStamp = pieceOfScreen(async () => (await import('../items/DeliveryStamp')).DeliveryStamp);

const VoiceMessage = pieceOfScreen(
  async () => (await import('@/features/media/components/voice/VoiceMessage')).VoiceMessage,
);

/**
 * `ground` is the row, `box` the square behind the icon and `icon` the tint of the icon itself.
 */
const getOutboundLook = (key: ThemeKey) => ({
  ground: adaptable(key, '#0B3A52', colors.primary.primary960),
  box: adaptable(key, '#0F4D6C', colors.primary.primary900),
  icon: adaptable(key, colors.primary.blue480, colors.primary.primary560),
});

/**
 * An undefined `icon` hands Media no tint, unlike the outbound look.
 */
const getInboundLook = (key: ThemeKey) => ({
  ground: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930),
  box: adaptable(key, colors.lunar.dark230, colors.greyscale.grey870),
  icon: undefined,
});

/** A file of a message as a row: icon, name and type. A sound shows a player instead. */
export const MessageAttachmentRow = deepMemo(function MessageAttachmentRow({
  id = '',
  url = '',
  isVisible = true,
  transcription,
  title = '',
  contentType = '',
  style,
  disabled = false,
  iconStyle = {},
  preset,
  onPress,
  onLongPress,
  stamp,
}: MessageAttachmentRowProps) {
  const { key } = useTheme();
  const { ink, softInk } = useColours();
  const { t } = useLocalization();
  // A missing preset counts as inbound, as only "outbound" is tested for.
  const look = preset === 'outbound' ? getOutboundLook(key) : getInboundLook(key);
  // The Press around a player serves long presses only: `onPress` is not used, and without
  // `onLongPress` it is disabled. $grown must stay last in the styles, so that its automatic
  // height replaces the fixed 52 of $row when a transcription or stamp needs more room.
  if (isAudio(contentType))
    return (
      <Press
        role="none"
        disabled={!onLongPress}
        onLongPress={onLongPress}
        style={[
          $row,
          { backgroundColor: preset === 'outbound' ? getBubbleColor(key, 'end') : look.ground },
          style,
          (transcription || stamp) && $grown,
        ]}
      >
        <VoiceMessage
          attachment={{ id, absoluteFileUrl: url }}
          isVisible={isVisible}
          preset={preset}
          transcription={transcription}
          stamp={stamp}
        />
      </Press>
    );

  // `size` is taken out because it belongs to the icon, and the rest styles the box. The rest also
  // comes after the box colour and can replace it: a mail passes size 35 and a transparent
  // background, which leaves a larger icon with no visible box.
  const { size = 32, ...$given } = iconStyle;
  return (
    <Press
      feedback="dim"
      disabled={disabled}
      role={onPress ? 'button' : 'none'}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[$row, { backgroundColor: look.ground }, style]}
    >
      <Media contentType={contentType} size={size} color={look.icon} style={[{ backgroundColor: look.box }, $given]} />
      <View style={$texts}>
        <Text text={title} numberOfLines={1} style={text.attachmentTitle} color={ink} />
        <View style={$detail}>
          <Text
            text={t.attachments.overview.getType(contentType)}
            numberOfLines={1}
            color={softInk}
            style={[text.attachmentType, $type]}
          />
          {stamp && <DeliveryStamp {...stamp} />}
        </View>
      </View>
    </Press>
  );
});

const $row: ViewStyle = {
  height: 52,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xs,
  paddingHorizontal: spacing.xs,
  borderRadius: borders.lg,
};
/**
 * The row grows with its content but never gets lower than the usual 52.
 */
const $grown: ViewStyle = { height: 'auto', minHeight: 52, paddingVertical: spacing.xs };
/**
 * `minWidth: 0` lets the column be narrower than a long title, so that the title is cut to one
 * line and does not widen the row.
 */
const $texts: ViewStyle = { flex: 1, minWidth: 0 };
const $detail: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs };
/**
 * The type takes the free width, which pushes the stamp to the end of the line.
 */
const $type: ViewStyle = { flex: 1 };
