import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { RouteParams } from '@/core/navigation/types';
import type { SheetHandle } from '../sheet/sheetContext';
import { ConfirmSheet } from './ConfirmSheet';

/** Waits for the confirmation and closes when it succeeds. After a failure the button can be pressed again. */
export default function AsyncConfirmScreen() {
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
    // Whoever opened the sheet reports the failure; here it only ends the wait.
    Promise.resolve()
      .then(() => onConfirmed?.())
      .then(
        () => finish(true),
        () => finish(false),
      );
  };
  return <ConfirmSheet {...content} ref={sheet} onPress={confirm} isLoading={isLoading} />;
}
