import type { VideoPlayer } from 'expo-video';
import { useState } from 'react';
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
    /** False for the neighbours of the page on screen. */
    isShown: boolean;
    isPlaying: boolean;
    onPlayer?: (player?: VideoPlayer) => void;
    onPause: () => void;
  };

/** One file, shown as its type allows. */
export function Page({ attachment, isShown, isPlaying, onPlayer, onPause, ...rest }: Props) {
  const [isBroken, setIsBroken] = useState(false);
  // Load it again when the user comes to it: the line may have failed only for a moment.
  const [wasShown, setWasShown] = useState(isShown);
  if (wasShown !== isShown) {
    setWasShown(isShown);
    if (isShown) setIsBroken(false);
  }

  if (!attachment) return null;
  const page = { attachment, ...rest };
  if (isBroken) return <UnsupportedPage {...page} />;
  const onError = () => {
    setIsBroken(true);
    // While it is zoomed in, no swipe leaves the page.
    if (rest.isZoomed) rest.onZoomChange(false);
  };
  switch (getPageKind(attachment.contentType)) {
    case 'image':
      return <PicturePage {...page} onError={onError} />;
    case 'video':
      return <FilmPage {...page} isPlaying={isPlaying} onPlayer={onPlayer} onPause={onPause} onError={onError} />;
    case 'pdf':
      return <DocumentPage {...page} isShown={isShown} onError={onError} />;
    default:
      return <UnsupportedPage {...page} />;
  }
}
