import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { addFiles } from '@/features/media/actions/selectImages';
import { addFileListener } from '@/platform/incomingFiles';
import type { useAttachments } from './useAttachments';

/**
 * Adds files that are dropped on the page or pasted while the view with the returned reference shows. Where none can be
 * added, pass a function that tells the user why.
 */
export function useIncomingFiles(taker: Pick<ReturnType<typeof useAttachments>, 'pick'> | (() => void)) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const [isOver, setIsOver] = useState(false);

  const take = useEffectEvent(async (files: Parameters<typeof addFiles>[1]) => {
    setIsOver(false);
    if (typeof taker === 'function') return taker();
    await taker.pick((attachments) => addFiles(attachments, files));
  });
  useEffect(() => addFileListener(area.current, { onFiles: take, onDrag: setIsOver }), []);

  return { area, isOver: isOver && typeof taker !== 'function' };
}
