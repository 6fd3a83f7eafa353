import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import type { RouteParams } from '@/core/navigation/types';
import { useBusy } from '../shared/useBusy';
import type { SheetHandle } from '../sheet/sheetContext';
import { ConfirmSheet } from './ConfirmSheet';

/**
 * Asks for a confirmation and closes only after `onConfirmed` has succeeded. After a failure the user can try again.
 */
export default function AsyncConfirm() {
  const { onConfirmed, ...content } = useRoute<RouteProp<RouteParams, 'AsyncConfirm'>>().params ?? {};
  const sheet = useRef<SheetHandle>(null);
  const { isBusy, begin, end } = useBusy();

  const confirm = async () => {
    if (sheet.current?.isClosing() || !begin()) return;
    try {
      await onConfirmed?.();
      sheet.current?.close();
    } catch {
      // A failure needs no message: the sheet stays open, and its button can be pressed again.
    }
    end();
  };
  return <ConfirmSheet {...content} ref={sheet} onPress={confirm} isLoading={isBusy} />;
}
