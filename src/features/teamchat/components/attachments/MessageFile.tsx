import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';
import { Attachment } from '@/features/media/components/Attachment';
import { Image } from '@/features/media/components/Image';
import { Video } from '@/features/media/components/Video';
import { PdfPreview } from '@/features/timeline/components/attachments/PdfPreview';
import { isImage, isPDF, isVideo } from '@/model/fileKinds';
import type { TeamchatAttachment } from '@/model/teamChat';

type Props = {
  attachment: TeamchatAttachment;
  /** Whether the message has no other file. */
  isAlone: boolean;
  isVisible: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

/** A file of a message: a large preview if it is the only one and a picture, a video or a PDF, else a row. */
export function MessageFile({ attachment, isAlone, isVisible, onPress, onLongPress }: Props) {
  const borderColor = useColours().line;
  const { id, fileName, contentType, fileUrl: url, thumbnailUrl, blurhash } = attachment;
  const file = { id, url, thumbnailUrl, blurhash };
  const press = { onPress, onLongPress };
  const isDocument = isPDF(fileName, contentType);
  const isFilm = isVideo(fileName, contentType);
  if (!isAlone || !(isDocument || isFilm || isImage(fileName, contentType)))
    return (
      <Attachment
        {...file}
        {...press}
        title={fileName}
        contentType={contentType}
        isVisible={isVisible}
        style={{ borderColor }}
      />
    );

  return (
    <Press {...press} feedback="dim" label={fileName} style={isDocument ? [$page, { borderColor }] : $picture}>
      {isDocument && <PdfPreview {...file} title={fileName} contentType={contentType} style={$fill} />}
      {isFilm && <Video {...file} playSize={50} style={$fill} />}
      {!isDocument && !isFilm && <Image {...file} fileId={id} style={$fill} />}
    </Press>
  );
}

/** The largest width is that of a message in a customer's conversation. */
const $picture: ViewStyle = {
  width: '100%',
  maxWidth: 560,
  height: 320,
  borderRadius: borders.md,
  overflow: 'hidden',
};
const $page: ViewStyle = { ...$picture, height: 302, borderWidth: 1, borderRadius: borders.lg };
const $fill: ViewStyle = { width: '100%', height: '100%', borderRadius: 0 };
