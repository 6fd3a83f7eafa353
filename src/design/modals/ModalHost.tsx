import { type RouteProp, useRoute } from '@react-navigation/native';
import { Suspense, useEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { Modal } from '@/model/modal';
import { BottomSheet } from '../sheet/BottomSheet';
import { getKeyboardBehavior, getSheetBackgroundColor } from '../sheet/sheetColors';
import type { SheetHandle } from '../sheet/sheetContext';
import { borders } from '../theme/borders';
import { modalContents } from './modalContents';
import { useModalKeyboardAdjust } from './useModalKeyboardAdjust';
import { useSnapPoints } from './useSnapPoints';

/** Contents often dismiss and open something else at once: the sheet waits until they are through. */
const CLOSE_DELAY = 100;

/** The one sheet for many contents. The route names the kind; the content does all the rest itself. */
export default function ModalHost() {
  const kind = useRoute<RouteProp<RouteParams, 'Modal'>>().params?.modalType;
  const sheet = useRef<SheetHandle>(null);
  const snapPoints = useSnapPoints(kind);
  const close = useDelayed(() => sheet.current?.close(), CLOSE_DELAY);
  const [isDismissed, setIsDismissed] = useState(false);
  const dismiss = () => {
    setIsDismissed(true);
    close();
  };
  useModalKeyboardAdjust();
  const Content = kind && modalContents[kind];
  return (
    // Nothing shows before the content can be drawn: the sheet would move in empty.
    <Suspense fallback={null}>
      <BottomSheet
        ref={sheet}
        snapPoints={snapPoints}
        keyboardBehavior={getKeyboardBehavior(kind)}
        detachedBy={kind === Modal.Note ? 0 : undefined}
        style={[$corners, { backgroundColor: getSheetBackgroundColor(kind) }]}
      >
        {/* What was dismissed takes no more presses: a second one would save or send again. */}
        <View style={[$content, isDismissed && $inert]}>{Content && <Content dismiss={dismiss} />}</View>
      </BottomSheet>
    </Suspense>
  );
}

/** Runs once, `delay` after the last call; never after its owner has gone. */
function useDelayed(run: () => void, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const [delayed] = useState(() => () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, delay);
  });
  return delayed;
}

/** A little rounder than the contents' own corners, so that the sheet's fill never shows beside them. */
const $corners: ViewStyle = { borderTopLeftRadius: borders.xl, borderTopRightRadius: borders.xl };
const $content: ViewStyle = { flex: 1 };
const $inert: ViewStyle = { pointerEvents: 'none' };
