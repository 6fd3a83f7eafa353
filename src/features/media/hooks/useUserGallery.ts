import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { useAppState } from '@/core/helpers/useAppState';
import { getNewestPhotos, maySeePhotos, requestPhotos } from '@/platform/newestPhotos';
import type { LibraryPhoto } from '@/platform/pickers.types';

/** The phone's newest photos. They are read again on each return to the app, which may have brought new ones. */
export function useUserGallery() {
  const [photos, setPhotos] = useState<LibraryPhoto[]>([]);
  /** Unknown until the phone or the user has answered. */
  const [isPermissionGranted, setIsPermissionGranted] = useState<boolean>();
  const newest = useRef(0);

  const read = async (getPermission: () => Promise<boolean>) => {
    newest.current += 1;
    const turn = newest.current;
    try {
      const isGranted = await getPermission();
      const found = isGranted ? await getNewestPhotos() : [];
      if (turn !== newest.current) return;
      setIsPermissionGranted(isGranted);
      setPhotos(found);
    } catch (error) {
      // The other ways to add files remain.
      Logger.warn('useUserGallery', 'The photo library cannot be read', error);
      setIsPermissionGranted(false);
    }
  };
  const reload = () => read(maySeePhotos);

  const start = useEffectEvent(() => read(requestPhotos));
  useEffect(() => void start(), []);
  useAppState({ onApplicationWillEnterForeground: reload });

  return { photos, isPermissionGranted, reload };
}
