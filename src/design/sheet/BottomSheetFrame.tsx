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
import {
  type HostInstance,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ReduceMotion, type WithSpringConfig } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { addBackKeyListener } from '@/platform/backKey';
import { holdFocus } from '@/platform/holdFocus';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { Backdrop } from './Backdrop';
import { SheetContext, type SheetHandle, useSheet } from './sheetContext';

/** The animation of all sheets: short and without bouncing. */
const SPRING: WithSpringConfig = {
  damping: 600,
  stiffness: 1000,
  mass: 2,
  overshootClamping: true,
  // End the animation slightly before the final position. The last fractions of a
  // point are invisible, but the route would close later.
  energyThreshold: 1e-5,
};

/** The maximum width on tablets, where rows as wide as the screen are hard to read. */
const MAX_WIDTH = 640;

type BottomSheetProps = {
  ref?: Ref<SheetHandle>;
  children: ReactNode;
  /** Heights in points or percent, such as "85%". By default the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  keyboardBehavior?: 'interactive' | 'extend';
  /** The distance between the sheet and the bottom of the screen. */
  detachedBy?: number;
  enableOverDrag?: boolean;
  /**
   * The sheet cannot be closed by a press beside it or by pulling it down, only by its own buttons and the back key.
   */
  isFixed?: boolean;
  label?: string;
  /** Background and corners. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Ignore presses beside the sheet for this time, in milliseconds. The second press of a double press that has opened
 * the sheet must not close it.
 */
const DOUBLE_PRESS = 400;

/** Milliseconds after which every closing animation has ended. */
const MOVED_OUT = 700;

/**
 * Milliseconds in which iOS removes the screen of a sheet after its route, without telling the app. What the system shows
 * above it, such as a picker or a web page, is removed too.
 */
const REMOVAL = 50;

function SheetBackdrop(props: ComponentProps<typeof Backdrop>) {
  const sheet = useSheet();
  const [start] = useState(Date.now);
  const labels = useControlLabels();
  const press = () => {
    if (Date.now() - start > DOUBLE_PRESS) sheet.close();
  };
  return (
    <Backdrop
      {...props}
      // There is no height -1, so the library does nothing. By default it would close the sheet at every press, even if
      // `press` ignores it. With an existing height it would move the sheet there on phones instead of letting it close,
      // for example if the keyboard has moved the sheet up.
      pressBehavior={-1}
      onPress={press}
      accessibilityLabel={labels.close}
      // Replaces the library's hint, which is English in every language.
      accessibilityHint=" "
    />
  );
}

const FixedBackdrop = (props: ComponentProps<typeof Backdrop>) => <Backdrop {...props} pressBehavior="none" />;

/**
 * The frame of all bottom sheets. Each sheet is a transparent screen of its own. It opens when it is mounted and
 * removes its route after it has closed, even if another screen was opened above it.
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
  const maxHeight = height - top - (detachedBy ?? 0);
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
      // If the sheet is not visible yet or is covered by a screen, there is no
      // closing animation that would report its end.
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

  // Only the topmost sheet or screen reacts to the back key.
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
      if (Platform.OS === 'ios') setTimeout(gone.settle, REMOVAL);
      else gone.settle();
    };
  }, [gone]);

  // A high sheet that was covered by a screen does not report the end of its closing animation. Without this, its
  // invisible route would stay above the screen below.
  const leaveAnyway = useEffectEvent(() => {
    leave();
    // If there is no screen below, the route is not removed, so `dismiss` has to be resolved here.
    gone.settle();
  });
  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(() => leaveAnyway(), MOVED_OUT);
    return () => clearTimeout(timer);
  }, [isClosing]);

  const onAnimate = (_from: number, to: number) => {
    if (to >= 0 && phase.current === 'hidden') phase.current = 'open';
    // The sheet was pulled down. Close it as after a press.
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
          // By default the library calls the sheet a slider named "Bottom Sheet", in every language.
          accessibilityRole={null}
          accessibilityLabel={null}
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
            // Without a maximum height the content would not scroll, and its end could not be reached on small screens.
            style={snapPoints ? [$fill, { height: maxHeight }] : { maxHeight }}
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

/**
 * Lets the browser's style rules clip the sheet. With hidden overflow alone, the browser would scroll to a field that gets
 * the focus, and a sheet that is still opening would jump to the top.
 */
const clipsItsChild = { dataSet: { clip: 'child' } };

const $surface: ViewStyle = { overflow: 'hidden' };
/**
 * Shrinks to the sheet's height. The library only sets it after the first layout, in which a list without any limit would
 * render all its rows.
 */
const $fill: ViewStyle = { flexGrow: 1, flexShrink: 1 };
