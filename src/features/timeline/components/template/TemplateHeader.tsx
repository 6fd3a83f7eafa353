/*
 * Renders a message header as either semi-bold text or one attachment, depending on the type. The
 * width of the bubble less its padding determines the size of the attachment, which
 * MessageAttachments receives as a table with one style for each kind of file.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { TemplateHeaderTypeValue } from '@/model/template';
import type { MessageAttachment } from '@/model/timeline';
import { MessageAttachments } from '../attachments/MessageAttachments';
import { BUBBLE_PADDING, getBubbleTextColor } from '../items/bubble';
import { useBubbleWidth } from '../items/useBubbleWidth';

type Props = {
  type?: TemplateHeaderTypeValue;
  /**
   * Drawn only for the type TEXT, which is also the default.
   */
  payload?: string;
  /**
   * Drawn only if the type is something other than TEXT.
   */
  attachment?: MessageAttachment;
  isVisible?: boolean;
  conversationId?: string;
};

/** The header of a message: a line of text or a file. */
export const TemplateHeader = deepMemo(function TemplateHeader({
  type = 'TEXT',
  payload,
  attachment,
  isVisible = false,
  conversationId,
}: Props) {
  const { key } = useTheme();
  // The padding lies on both sides of the bubble, so it is taken off twice.
  const width = useBubbleWidth() - 2 * BUBBLE_PADDING;
  if (!payload && !attachment) return null;
  return (
    <View style={$box}>
      {!!payload && type === 'TEXT' && (
        <Text preset="Body mb" weight="semiBold" text={payload} color={getBubbleTextColor(key)} />
      )}
      {attachment && type !== 'TEXT' && (
        <MessageAttachments
          variant="template"
          attachments={[attachment]}
          isVisible={isVisible}
          conversationId={conversationId}
          adaptiveStyle={getSizes(width)}
        />
      )}
    </View>
  );
});

function getSizes(width: number) {
  // A width of 300 gives a picture or video a height of 165, while the other files stay 52 high at
  // any width.
  const $picture: ViewStyle = { width, maxWidth: '100%', height: width * 0.55 };
  const $file: ViewStyle = { width, maxWidth: '100%', height: 52 };
  return { image: $picture, video: $picture, document: $file, pdf: $file, audio: $file };
}

const $box: ViewStyle = { maxWidth: '100%', marginTop: 2, marginBottom: 6 };
