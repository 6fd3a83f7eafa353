import { useState } from 'react';
import type { MessageAttachment } from '@/model/timeline';

/**
 * The files of the lightbox, newest first. `listed` is the present list of the conversation, which may still load when a
 * file is opened. It is used as soon as it has the file on screen. That file keeps its place, so that nothing moves.
 */
export function useViewedFiles(opened: MessageAttachment[], openedIndex: number, listed: MessageAttachment[]) {
  const [place, setPlace] = useState(0);
  const [{ files, first }, setFiles] = useState({ files: opened, first: -openedIndex });
  const getFile = (at: number) => files[at - first];

  if (listed !== files) {
    const index = listed.findIndex(({ id }) => id === getFile(place)?.id);
    if (index >= 0) setFiles({ files: listed, first: place - index });
  }
  return { place, first, last: first + files.length - 1, getFile, setPlace };
}
