import type { VideoPlayer } from 'expo-video';
import type { MessageAttachment } from '@/model/timeline';
import { getPageKind } from '../../logic/getPageKind';
import { DocumentPage } from './DocumentPage';
import { FilmPage } from './FilmPage';
import { PicturePage } from './PicturePage';
import type { PageProps } from './types';
import { UnsupportedPage } from './UnsupportedPage';
import type { ZoomableProps } from './Zoomable';

type Props = Omit<PageProps, 'attachment'> &
  ZoomableProps & {
    attachment?: MessageAttachment;
    isPlaying: boolean;
    onPlayer?: (player: VideoPlayer) => void;
  };

/** One file, shown as its type allows. */
export function Page({ attachment, isPlaying, onPlayer, ...rest }: Props) {
  if (!attachment) return null;
  const page = { attachment, ...rest };
  switch (getPageKind(attachment.contentType)) {
    case 'image':
      return <PicturePage {...page} />;
    case 'video':
      return <FilmPage {...page} isPlaying={isPlaying} onPlayer={onPlayer} />;
    case 'pdf':
      return <DocumentPage {...page} />;
    default:
      return <UnsupportedPage {...page} />;
  }
}
