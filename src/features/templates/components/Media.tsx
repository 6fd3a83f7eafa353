/*
 * Draws the media header of a template in one of two ways. A chosen file goes to the timeline's
 * attachment component, so it looks like a message that was sent; without a file there is a dashed
 * frame with an icon and a label. It keeps no state and handles no presses itself: the preview
 * lays its own button over it.
 */
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { MessageAttachments } from '@/features/timeline/components/attachments/MessageAttachments';
import { toMessageAttachment } from '@/features/timeline/logic/toTimelineMessage';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import type { TemplateHeaderTypeValue } from '@/model/template';
import { getMediaKind } from '../logic/templateForm';

type Props = { type: TemplateHeaderTypeValue; file?: LocalAttachment; isMissing: boolean };

/**
 * The keys are the results of `getMediaKind`, which also pick the label. A new kind needs an entry
 * in both.
 */
const kindIcons = { image: icons.image, video: icons.video, document: icons.file };

/** The file in the header of a template, or an empty frame for it. */
export function Media({ type, file, isMissing }: Props) {
  const { key } = useTheme();
  const { hint: color } = useColours();
  const { media } = useLocalization().t.conversation.composeTemplate.compose;
  // This return has to stay below the hooks, which must run in the same order whether or not there
  // is a file. `isMissing` matters only for the empty frame.
  if (file)
    return (
      <MessageAttachments
        variant="template"
        attachments={[toMessageAttachment(file)]}
        isVisible
        adaptiveStyle={sizes}
      />
    );
  // Types other than image and video count as 'document', so the icon lookup below finds an entry
  // for each type.
  const kind = getMediaKind(type);
  const Icon = kindIcons[kind];
  const $look: ViewStyle = {
    backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey980),
    borderColor: isMissing ? colors.lunar.alert : adaptable(key, colors.lunar.dark420, colors.greyscale.grey730),
  };
  return (
    <View style={[$place, $look]}>
      <Icon size={35} color={color} />
      <Text preset="Text sm" weight="medium" text={media[kind]()} color={color} />
    </View>
  );
}

const $picture: ViewStyle = { width: '100%', height: 180 };
const $file: ViewStyle = { width: '100%', height: 52 };
const sizes = { image: $picture, video: $picture, document: $file };
/**
 * The same height as `$picture`: the layout does not jump when an image or video replaces the
 * frame. A document shrinks it from 180 to 52.
 */
const $place: ViewStyle = {
  minHeight: 180,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  borderWidth: 1,
  borderStyle: 'dashed',
  borderRadius: borders.base,
};
