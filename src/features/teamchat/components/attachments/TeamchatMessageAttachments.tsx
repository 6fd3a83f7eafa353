import { type StyleProp, View, type ViewStyle } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import { isImage, isVideo } from '@/model/fileKinds';
import type { TeamchatAttachment } from '@/model/teamChat';
import { navigateToLightBox } from '../../actions/navigateToLightBox';
import { Grid } from './Grid';
import { MessageFile } from './MessageFile';

/** The space between the text of a message and its files. */
export const VERTICAL_OFFSET = 12;

type Props = {
  attachments: readonly TeamchatAttachment[];
  /** The lightbox pages through all files of this chat. */
  chatId: string;
  sentAt: string;
  isVisible: boolean;
  /** True for the first message of a thread and in the list of threads, where there is less room. */
  isThreadParent: boolean;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const isPicture = ({ fileName, contentType }: TeamchatAttachment) =>
  isImage(fileName, contentType) || isVideo(fileName, contentType);

/** The files of a message: pictures and videos side by side, or all in a column if there is any other file. */
export const TeamchatMessageAttachments = deepMemo(function TeamchatMessageAttachments({
  attachments,
  chatId,
  sentAt,
  isVisible,
  isThreadParent,
  onLongPress,
  style,
}: Props) {
  if (attachments.length === 0) return null;
  const open = (attachment: TeamchatAttachment) => navigateToLightBox({ ...attachment, createdAt: sentAt }, chatId)();
  const isAlone = attachments.length === 1;
  return (
    <View style={[$files, style]}>
      {!isAlone && attachments.every(isPicture) ? (
        <Grid attachments={attachments} columns={isThreadParent ? 2 : 3} onPress={open} onLongPress={onLongPress} />
      ) : (
        attachments.map((attachment) => (
          <MessageFile
            key={attachment.id}
            attachment={attachment}
            isAlone={isAlone}
            isVisible={isVisible}
            onPress={() => open(attachment)}
            onLongPress={onLongPress}
          />
        ))
      )}
    </View>
  );
});

const $files: ViewStyle = { gap: 8 };
