import { type RouteProp, useRoute } from '@react-navigation/native';
import { Suspense, useRef } from 'react';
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

/** The one sheet for many contents. The route names the kind; the content does all the rest itself. */
export default function ModalHost() {
  const kind = useRoute<RouteProp<RouteParams, 'Modal'>>().params?.modalType;
  const sheet = useRef<SheetHandle>(null);
  const snapPoints = useSnapPoints(kind);
  const dismiss = async () => sheet.current?.dismiss();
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
        <View style={$content}>{Content && <Content dismiss={dismiss} />}</View>
      </BottomSheet>
    </Suspense>
  );
}

/** A little rounder than the contents' own corners, so that the sheet's fill never shows beside them. */
const $corners: ViewStyle = { borderTopLeftRadius: borders.xl, borderTopRightRadius: borders.xl };
const $content: ViewStyle = { flex: 1 };
