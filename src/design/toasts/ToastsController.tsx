import { Fragment, type PropsWithChildren, type ReactNode, useState, useSyncExternalStore } from 'react';
import { PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Motion } from '../motion/Motion';
import { FadeIn, FadeOut } from '../motion/presets';
import { type ShownToast, Toast } from './Toast';
import { toastLayouts } from './toastLayouts';

/** The layer is modal by default: VoiceOver would reach only toasts and nothing else in the app. */
const TopLayer = ({ children }: PropsWithChildren) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);

/** On iOS, modal screens cover the whole app, so toasts need a layer above them. */
const Layer = Platform.OS === 'ios' ? TopLayer : Fragment;

/** Shows the current toast. Mounted once, after all screens. */
export function ToastsController() {
  const toast = useSyncExternalStore(Toast.subscribe, Toast.getCurrent);
  return (
    <Layer>
      {/* Always mounted, because screen readers announce only what is added to an element that they already know. */}
      <View aria-live="polite" pointerEvents="box-none" style={$cover}>
        {toast && <PlacedToast key={toast.id} toast={toast} />}
      </View>
    </Layer>
  );
}

/** How far a finger has to move to remove a toast, in points. */
const SWIPE = 20;

function PlacedToast({ toast }: { toast: ShownToast }) {
  const { type, position, topOffset, bottomOffset } = toast;
  const Layout = toastLayouts[type];
  const isAtTop = position === 'top';
  return (
    <Motion
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(150)}
      pointerEvents="box-none"
      style={[$place, isAtTop ? { top: topOffset } : { bottom: bottomOffset }]}
    >
      <Swipeable toast={toast}>
        <Layout toast={toast} />
      </Swipeable>
    </Motion>
  );
}

/** Lets the user remove the toast with a swipe to the nearest edge. */
function Swipeable({ toast, children }: { toast: ShownToast; children: ReactNode }) {
  const { swipeable, position } = toast;
  const towardsEdge = position === 'top' ? -1 : 1;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => swipeable && dy * towardsEdge > SWIPE,
      onPanResponderGrant: Toast.hide,
    }),
  );
  return (
    <View pointerEvents="box-none" {...responder.panHandlers}>
      {children}
    </View>
  );
}

const $cover: ViewStyle = { ...StyleSheet.absoluteFill, zIndex: 1000 };
const $place: ViewStyle = { position: 'absolute', left: 0, right: 0 };
