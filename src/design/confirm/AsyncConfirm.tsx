import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { RouteParams } from '@/core/navigation/types';
import type { SheetHandle } from '../sheet/sheetContext';
import { ConfirmSheet } from './ConfirmSheet';

/**
 * Asks for a confirmation and closes only after `onConfirmed` has succeeded. After a failure the user can try again.
 */
export default function AsyncConfirm() {
  const { onConfirmed, ...content } = useRoute<RouteProp<RouteParams, 'AsyncConfirm'>>().params ?? {};
  const sheet = useRef<SheetHandle>(null);
  const isRunning = useRef(false);
  const [isLoading, setIsLoading] = useState(false);

  const finish = (isDone: boolean) => {
    isRunning.current = false;
    setIsLoading(false);
    if (isDone) sheet.current?.close();
  };
  const confirm = () => {
    if (isRunning.current || sheet.current?.isClosing()) return;
    isRunning.current = true;
    setIsLoading(true);
    // A failure needs no message: the sheet stays open, and its button can be pressed again.
    Promise.resolve()
      .then(() => onConfirmed?.())
      .then(
        () => finish(true),
        () => finish(false),
      );
  };
  return <ConfirmSheet {...content} ref={sheet} onPress={confirm} isLoading={isLoading} />;
}
