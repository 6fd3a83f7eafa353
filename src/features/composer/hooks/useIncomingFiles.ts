import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { addFiles } from '@/features/media/actions/selectImages';
import type { LocalAttachment } from '@/model/files';
import { listenToIncomingFiles } from '@/platform/incomingFiles';

type Change = (change: (attachments: LocalAttachment[]) => LocalAttachment[]) => void;

/** Adds files that are dropped on the view with the returned reference, or pasted while it shows. */
export function useIncomingFiles(attachments: LocalAttachment[], setAttachments: Change) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const [isOver, setIsOver] = useState(false);

  const take = useEffectEvent(async (files: Parameters<typeof addFiles>[1]) => {
    setIsOver(false);
    const list = await addFiles(attachments, files);
    if (list) setAttachments((current) => [...current, ...list.slice(attachments.length)]);
  });
  useEffect(() => listenToIncomingFiles(area.current, { onFiles: take, onDrag: setIsOver }), []);

  return { area, isOver };
}
