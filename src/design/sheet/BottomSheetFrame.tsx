import BottomSheetKit, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type HostInstance, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ReduceMotion, type WithSpringConfig } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { addBackKeyListener } from '@/platform/backKey';
import { holdFocus } from '@/platform/holdFocus';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { Backdrop } from './Backdrop';
import { SheetContext, type SheetHandle, useSheet } from './sheetContext';

/** Every move of a sheet: short, and without a swing at its end. */
const SPRING: WithSpringConfig = {
  damping: 600,
  stiffness: 1000,
  mass: 2,
  overshootClamping: true,
  // At rest a point before its goal: the last fractions of a point only keep the route waiting.
  energyThreshold: 1e-5,
};

/** On a tablet a sheet is a column in the middle: rows as wide as the window are hard to read. */
const MAX_WIDTH = 640;

export type BottomSheetProps = {
  ref?: Ref<SheetHandle>;
  children: ReactNode;
  /** Heights in points or shares such as "85%". Without them the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  keyboardBehavior?: 'interactive' | 'extend';
  /** A gap below the sheet: it floats above the screen's edge. */
  detachedBy?: number;
  enableOverDrag?: boolean;
  /** Neither a press beside it nor a pull closes the sheet: only its own controls and the back key do. */
  isFixed?: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
  /** The surface: fill and corners. */
  style?: StyleProp<ViewStyle>;
};

/** The second press of a double one lands beside the sheet that the first has opened: it must not close it again. */
const DOUBLE_PRESS = 400;

/** Longer than any sheet takes to move out. */
const MOVED_OUT = 700;

function SheetBackdrop(props: ComponentProps<typeof Backdrop>) {
  const sheet = useSheet();
  const [start] = useState(Date.now);
  const labels = useControlLabels();
  const press = () => void (Date.now() - start > DOUBLE_PRESS && sheet.close());
  return (
    <Backdrop
      {...props}
      // Not the kit's own close, which would follow every press: this goes to where the sheet is.
      pressBehavior={0}
      onPress={press}
      accessibilityLabel={labels.close}
      accessibilityHint=" "
    />
  );
}

const FixedBackdrop = (props: ComponentProps<typeof Backdrop>) => <Backdrop {...props} pressBehavior="none" />;

/**
 * The frame of every bottom sheet. It stands alone in a transparent route, moves in when drawn, and takes its route away
 * once it is closed, whatever was opened meanwhile.
 */
export function BottomSheetFrame({
  ref,
  children,
  snapPoints,
  keyboardBehavior = 'interactive',
  detachedBy,
  enableOverDrag = false,
  isFixed = false,
  label,
  style,
}: BottomSheetProps) {
  const navigation = useNavigation();
  const leave = useLeaveRoute();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const kit = useRef<BottomSheetKit>(null);
  const dialog = useRef<HostInstance>(null);
  const phase = useRef<'hidden' | 'open' | 'closing'>('hidden');
  const [isClosing, setIsClosing] = useState(false);

  const [gone] = useState(createSignal);

  const [sheet] = useState<SheetHandle>(() => {
    const close = () => {
      if (phase.current === 'closing') return false;
      const wasHidden = phase.current === 'hidden';
      phase.current = 'closing';
      setIsClosing(true);
      // Nothing has moved in yet, or a screen covers it: so nothing can move out and report it.
      if (wasHidden || !navigation.isFocused()) leave();
      else kit.current?.forceClose();
      return true;
    };
    const dismiss = () => {
      close();
      return gone.promise;
    };
    return { close, dismiss, isClosing: () => phase.current === 'closing' };
  });
  useImperativeHandle(ref, () => sheet, [sheet]);

  // Of two sheets, or of a screen above a sheet, only what lies on top hears the key.
  useEffect(() => {
    const onBackKey = () => {
      const isOnTop = navigation.isFocused();
      if (isOnTop) sheet.close();
      return isOnTop;
    };
    return addBackKeyListener(onBackKey);
  }, [navigation, sheet]);

  useEffect(() => {
    const release = holdFocus(dialog.current);
    return () => {
      release();
      gone.settle();
    };
  }, [gone]);

  // A high sheet that a screen had covered moves out without a report. Its route would stay, unseen, over what lies below.
  const leaveAnyway = useEffectEvent(() => {
    leave();
    // Where nothing lies below, the route stays.
    gone.settle();
  });
  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(() => leaveAnyway(), MOVED_OUT);
    return () => clearTimeout(timer);
  }, [isClosing]);

  const onAnimate = (_from: number, to: number) => {
    if (to >= 0 && phase.current === 'hidden') phase.current = 'open';
    // Pulled down: from here on the way is the same as after a press.
    if (to < 0) sheet.close();
  };

  return (
    <SheetContext value={sheet}>
      <View {...clipsItsChild} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <BottomSheetKit
          ref={kit}
          snapPoints={snapPoints}
          enableDynamicSizing={!snapPoints}
          enablePanDownToClose={!isFixed}
          enableOverDrag={enableOverDrag}
          keyboardBehavior={keyboardBehavior}
          keyboardBlurBehavior="restore"
          detached={detachedBy !== undefined}
          bottomInset={detachedBy}
          topInset={top}
          animationConfigs={SPRING}
          overrideReduceMotion={ReduceMotion.Never}
          backdropComponent={isFixed ? FixedBackdrop : SheetBackdrop}
          backgroundComponent={null}
          handleComponent={null}
          accessible={false}
          onAnimate={onAnimate}
          onClose={leave}
          style={[$surface, { marginHorizontal: Math.max(0, (width - MAX_WIDTH) / 2) }, style]}
        >
          <View
            ref={dialog}
            role="dialog"
            aria-modal
            aria-label={label}
            pointerEvents={isClosing ? 'none' : 'auto'}
            // Without a limit the content never scrolls: what does not fit the screen would be out of reach.
            style={snapPoints ? $fill : { maxHeight: height - top - (detachedBy ?? 0) }}
          >
            {snapPoints ? children : <BottomSheetScrollView bounces={false}>{children}</BottomSheetScrollView>}
          </View>
        </BottomSheetKit>
      </View>
    </SheetContext>
  );
}

function createSignal() {
  let settle = () => {};
  const promise = new Promise<void>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

/** For the browser's style sheet. */
const clipsItsChild = { dataSet: { clip: 'child' } };

const $surface: ViewStyle = { overflow: 'hidden' };
const $fill = StyleSheet.create({ fill: { flex: 1 } }).fill;
