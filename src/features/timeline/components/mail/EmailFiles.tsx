/*
 * Lays out the files of a mail as small tiles that wrap into rows, with their count above. The
 * tiles themselves come from the attachments component shared with other messages; here they get
 * the mail variant and fixed sizes.
 */
import { View, type ViewStyle } from 'react-native';
import { spacing } from '@/design/theme/spacing';
import type { MessageAttachment } from '@/model/timeline';
import { MessageAttachments } from '../attachments/MessageAttachments';
import type { MessageAttachmentsProps } from '../attachments/types';
import { AttachmentsCount } from './AttachmentsCount';

/**
 * Picked from the props of the shared component, so both types stay the same.
 */
type Props = { attachments: MessageAttachment[] } & Pick<MessageAttachmentsProps, 'conversationId' | 'isVisible'>;

/** The files of an expanded mail, below their number. */
export function EmailFiles({ attachments, conversationId, isVisible }: Props) {
  return (
    <View style={$block}>
      <AttachmentsCount count={attachments.length} />
      <MessageAttachments
        attachments={attachments}
        conversationId={conversationId}
        isVisible={isVisible}
        variant="email"
        containerStyle={$files}
        adaptiveStyle={sizes}
      />
    </View>
  );
}

const $picture: ViewStyle = { width: 60, height: 60 };
const $document: ViewStyle = { width: 184, height: 60 };
/**
 * On a card with only 280 points of room the player shrinks from 320 to 280.
 */
const $sound: ViewStyle = { width: 320, maxWidth: '100%', height: 60 };
/**
 * One size for each kind of file. All are 60 high, so mixed kinds line up in a row.
 */
const sizes = { image: $picture, video: $picture, document: $document, pdf: $document, audio: $sound };

const $block: ViewStyle = { gap: spacing.xxs, paddingHorizontal: spacing.md, paddingBottom: spacing.md };
const $files: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xxs };
