import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import type { RouteParams } from '@/core/navigation/types';
import type { SheetHandle } from '../sheet/sheetContext';
import { ConfirmSheet } from './ConfirmSheet';

/** Asks for a confirmation. Closes at once and runs `onConfirmed` at the same time. */
export default function Confirm() {
  const { onConfirmed, ...content } = useRoute<RouteProp<RouteParams, 'Confirm'>>().params ?? {};
  const sheet = useRef<SheetHandle>(null);
  const confirm = () => {
    if (sheet.current?.close()) onConfirmed?.(sheet.current.dismiss());
  };
  return <ConfirmSheet {...content} ref={sheet} onPress={confirm} />;
}
