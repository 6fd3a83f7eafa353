import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { useAppState } from '@/core/helpers/useAppState';
import { getNewestPhotos, maySeePhotos, requestPhotos } from '@/platform/newestPhotos';
import type { LibraryPhoto } from '@/platform/pickers.types';

/** The newest photos of the phone. They are read again when the app returns to the foreground. */
export function useUserGallery() {
  const [photos, setPhotos] = useState<LibraryPhoto[]>([]);
  /** `undefined` until the phone or the user has answered. */
  const [isPermissionGranted, setIsPermissionGranted] = useState<boolean>();
  const latestRead = useRef(0);

  const read = async (getPermission: () => Promise<boolean>) => {
    latestRead.current += 1;
    const turn = latestRead.current;
    try {
      const isGranted = await getPermission();
      if (turn !== latestRead.current) return;
      setIsPermissionGranted(isGranted);
      const found = isGranted ? await getNewestPhotos() : [];
      if (turn === latestRead.current) setPhotos(found);
    } catch (error) {
      // Not shown to the user: the sheet still offers the other sources of files.
      Logger.warn('useUserGallery', 'The photo library cannot be read', error);
    }
  };
  const reload = () => read(maySeePhotos);

  const start = useEffectEvent(() => read(requestPhotos));
  useEffect(() => void start(), []);
  useAppState({ onApplicationWillEnterForeground: reload });

  return { photos, isPermissionGranted, reload };
}
