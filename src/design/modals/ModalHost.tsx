import { type RouteProp, useRoute } from '@react-navigation/native';
import { Suspense, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { Modal, type ModalType } from '@/model/modal';
import { useModalKeyboardAdjust } from '@/platform/KeyboardAvoidance';
import { BottomSheet } from '../sheet/BottomSheet';
import { getSheetBackgroundColor } from '../sheet/sheetColors';
import type { SheetHandle } from '../sheet/sheetContext';
import { borders } from '../theme/borders';
import { modalContents } from './modalContents';
import { useSnapPoints } from './useSnapPoints';

/** The screen of the route "Modal". `modalType` selects the content, which reads all other parameters itself. */
export default function ModalHost() {
  const kind = useRoute<RouteProp<RouteParams, 'Modal'>>().params?.modalType;
  const sheet = useRef<SheetHandle>(null);
  const snapPoints = useSnapPoints(kind);
  const dismiss = async () => sheet.current?.dismiss();
  useModalKeyboardAdjust();
  const Content = kind && modalContents[kind];
  return (
    // Show no sheet before its content has loaded, or it would open empty.
    <Suspense fallback={null}>
      <BottomSheet
        ref={sheet}
        snapPoints={snapPoints}
        keyboardBehavior={getKeyboardBehavior(kind)}
        // The library adds space for the keyboard below the content of attached sheets. A note needs none.
        detachedBy={kind === Modal.Note ? 0 : undefined}
        style={[$corners, { backgroundColor: getSheetBackgroundColor(kind) }, kind === Modal.Note && $unclipped]}
      >
        <View style={$content}>{Content && <Content dismiss={dismiss} />}</View>
      </BottomSheet>
    </Suspense>
  );
}

/** "extend" makes the sheet higher while the keyboard is open; "interactive" moves it up. */
const getKeyboardBehavior = (kind?: ModalType) => (kind === Modal.ReviewConfig ? 'extend' : 'interactive');

/** Slightly larger than the corners of the contents, so that the sheet's background is not visible beside them. */
const $corners: ViewStyle = { borderTopLeftRadius: borders.xl, borderTopRightRadius: borders.xl };
/** The suggestions of a note are higher than its sheet. */
const $unclipped: ViewStyle = { overflow: 'visible' };
const $content: ViewStyle = { flex: 1 };
