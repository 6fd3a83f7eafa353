/*
 * Runs one download while a sheet shows how far it has come. Shortly after mounting, a timer
 * starts the download through `useDownload`, whose `progress` then flows into the bar and the
 * percentage. The sheet is closed when the file is saved, when the user gives up after a failure,
 * or by the cancel button, which cancels the request as well.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import type { SheetHandle } from '@/design/sheet/sheetContext';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { ATTACHMENTS_SELECTOR_GRADIENT } from '@/design/theme/gradients';
import { useColours } from '@/design/theme/useColours';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { useLocalization } from '@/i18n/useLocalization';
import { clamp } from '@/model/clamp';
import { isImage, isVideo } from '@/model/fileKinds';
import { useDownload } from '../hooks/useDownload';

/** In ms. Lets the sheet begin to open first. */
const BEFORE_START = 50;

/** Shows the progress of a download, and closes when it has finished. */
export default function DownloadProgress() {
  const { params } = useRoute<RouteProp<RouteParams, 'DownloadProgress'>>();
  const { ink: textColor } = useColours();
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const texts = t.lightbox.downloadProgress;

  const { progress, request, downloadFile, downloadMedia } = useDownload({
    onGivenUp: () => sheet.current?.close(),
    onSaved: async () => {
      // The toast waits for the sheet to be dismissed, so that the two do not overlap.
      await sheet.current?.dismiss();
      Toast.show({ type: ToastType.attachmentSaved, swipeable: false });
    },
  });

  // As an effect event it reads the params and functions of the latest render, while the effect
  // below can keep an empty dependency list and set its timer only on mounting.
  const start = useEffectEvent(() => {
    const attachment = params?.attachment ?? {};
    const type = attachment.contentType ?? '';
    // Pictures and videos take another path than other files. Only the content type is looked at,
    // not the file's name or address.
    return isVideo('', type) || isImage('', type) ? downloadMedia(attachment) : downloadFile(attachment);
  });
  useEffect(() => {
    const timer = setTimeout(start, BEFORE_START);
    // If the screen goes away before the timer fires, no download starts.
    return () => clearTimeout(timer);
  }, []);

  const cancel = () => {
    haptic.medium();
    // There may be no request yet, hence the optional call.
    request.current?.cancel();
    sheet.current?.close();
  };

  // `progress` is a share of 1: 0.456 gives 46. This whole number is used for the text and for
  // screen readers, while the bar gets the exact share.
  const percent = Math.round(clamp(progress) * 100);
  return (
    <BottomSheet ref={sheet} isFixed label={texts.title()}>
      <BottomSheet.Container style={$container}>
        <View style={[$content, { paddingBottom: Math.max(bottom, 12) }]}>
          <Text text={texts.title()} preset="Display xxs" weight="semiBold" align="center" color={textColor} />
          <View style={$line}>
            <Bar label={texts.title()} progress={progress} percent={percent} />
            <Text
              text={texts.progress(percent)}
              preset="Text xxs"
              weight="medium"
              align="right"
              color={textColor}
              style={$percent}
            />
          </View>
          <CorvalineButton
            label={texts.cancel()}
            onPressed={cancel}
            customContainerStyle={$button}
            customTextStyle={{ color: textColor }}
          />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

/**
 * Draws a line that fills up from the left. Its width follows each new `progress` with a spring,
 * while screen readers get the rounded `percent` at once.
 */
function Bar({ label, progress, percent }: { label: string; progress: number; percent: number }) {
  const { softLine: backgroundColor } = useColours();
  // A shared value, so the width can move without a React render for each frame. It starts at 0,
  // and the bar grows from there.
  const width = useSharedValue(0);
  useEffect(() => {
    // A damping ratio of 1 brings the spring to its target without swinging past it. From 0.3 to
    // 0.5, the width goes from 30% to 50%.
    width.set(withSpring(progress * 100, { duration: 300, dampingRatio: 1 }));
  }, [progress, width]);
  const $filled = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[$track, { backgroundColor }]}
    >
      <Animated.View style={[$bar, $filled]}>
        <LinearGradient colors={ATTACHMENTS_SELECTOR_GRADIENT} start={LEADING} end={TRAILING} style={$fill} />
      </Animated.View>
    </View>
  );
}

/**
 * With `TRAILING` this makes the gradient run horizontally. It spans the filled part, not the
 * whole track, so its last colour is at the tip of the bar.
 */
const LEADING = { x: 0, y: 0 };
const TRAILING = { x: 1, y: 0 };

const $container: ViewStyle = { height: 'auto' };
const $content: ViewStyle = { paddingTop: 24, paddingHorizontal: 16, gap: 16 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };
/**
 * Keeps the bar from changing its length when the text grows, as from 9 to 10 percent.
 */
const $percent = { minWidth: 34 } as const;
/**
 * Hides what would stick out of the rounded ends, including a fill wider than the track.
 */
const $track: ViewStyle = { flex: 1, height: 4, borderRadius: borders.sm, overflow: 'hidden' };
const $bar: ViewStyle = { height: '100%', borderRadius: borders.sm, overflow: 'hidden' };
const $fill = StyleSheet.absoluteFill;
const $button: ViewStyle = { backgroundColor: colors.common.transparent };
