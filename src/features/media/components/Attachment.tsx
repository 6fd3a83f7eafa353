/*
 * Shows one file as a row, in one of two forms chosen by its content type. A sound becomes a voice
 * player that gets only the id, the URL and the visibility. Any other file becomes a pressable row
 * with a preview, its title and a line of detail. Both forms share the same frame, so they line up
 * in a list.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { IMAGE_SIZE } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { isAudio } from '@/model/fileKinds';
import { Preview } from './Preview';

/**
 * Imported on first use, so a list without sounds does not load the player.
 */
const VoiceMessage = onFirstUse(async () => (await import('./voice/VoiceMessage')).VoiceMessage);

/** The MIME type of files of an unknown type. */
const UNKNOWN = 'application/octet-stream';

type AttachmentProps = {
  title: string;
  onPress?: () => void;
  onLongPress?: () => void;
  contentType?: string | null;
  url?: string | null;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
  id?: string;
  /** "icon" shows the icon of the file type instead of a preview. */
  variant?: 'full' | 'icon';
  /**
   * Applied last to the frame, so it can override the height, the width and the border.
   */
  style?: StyleProp<ViewStyle>;
  /** Whether the row is on screen. Only then is the waveform of a sound measured. */
  isVisible?: boolean;
  disabled?: boolean;
  /** Shown instead of the file type. */
  sentAt?: string | null;
};

/** A file in a list: preview, name, and its type or date. A sound shows a player instead. */
export const Attachment = deepMemo(function Attachment({
  title,
  onPress,
  onLongPress,
  contentType,
  variant = 'full',
  style,
  isVisible = true,
  disabled,
  sentAt,
  ...file
}: AttachmentProps) {
  const { key } = useTheme();
  const { faint, ink } = useColours();
  const { t } = useLocalization();
  // `||` also replaces an empty string, not only null and undefined.
  const type = contentType || UNKNOWN;
  const borderColor = adaptable(key, colors.lunar.dark230, colors.common.transparent);
  // With the `icon` variant the second entry is `false`, which React Native ignores, so the row
  // has no border of its own.
  const $frame = [$row, variant === 'full' && { borderWidth: 1, borderColor }, style];
  // This form is a plain `View`: `title`, `onPress`, `onLongPress`, `disabled` and `sentAt` have
  // no effect on a sound.
  if (isAudio(type))
    return (
      <View style={$frame}>
        <VoiceMessage attachment={{ id: file.id ?? '', absoluteFileUrl: file.url ?? '' }} isVisible={isVisible} />
      </View>
    );

  // An empty or missing `sentAt` falls back to the name of the file type.
  const detail = sentAt ? new CorvalineDate(sentAt).forMessage() : t.attachments.overview.getType(type);
  // The rest props in `file`, such as the URL, the thumbnail and the blurhash, go to the preview
  // unchanged.
  return (
    <Press feedback="dim" onPress={onPress} onLongPress={onLongPress} disabled={disabled} style={$frame}>
      <View style={$preview}>
        <Preview {...file} contentType={type} size={IMAGE_SIZE} isFull={variant === 'full'} />
      </View>
      <View style={$texts}>
        <Text text={title} numberOfLines={1} style={text.attachmentTitle} color={ink} />
        <Text text={detail} numberOfLines={1} style={text.attachmentType} color={faint} />
      </View>
    </Press>
  );
});

const $row: ViewStyle = {
  height: 60,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  paddingHorizontal: spacing.sm,
  borderRadius: borders.md,
};
/**
 * The same size is passed to `Preview`, so change both together.
 */
const $preview: ViewStyle = { width: IMAGE_SIZE, height: IMAGE_SIZE };
/**
 * Takes the width left beside the preview, so a long title is cut to one line instead of widening
 * the row.
 */
const $texts: ViewStyle = { flex: 1 };
