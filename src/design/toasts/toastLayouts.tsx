/*
 * Draws the content of each kind of toast. `ToastsController` picks a component from
 * `toastLayouts` by the toast's type and renders it inside an element that it has already placed
 * by `topOffset` or `bottomOffset`, so distances here are added to those. The layouts set no
 * timers. After `Toast.hide`, a toast stays mounted for `EXIT_DURATION` with `isVisible` false:
 * the two banners then draw nothing, `Success` plays its way down, and the others stay as they are
 * until the controller removes them.
 */
import { type ComponentType, useState } from 'react';
import { Dimensions, Platform, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSpaceBelowTabBar, TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { useLocalization } from '@/i18n/useLocalization';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { Motion } from '../motion/Motion';
import { Blur } from '../shared/Blur';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { fonts } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { EXIT_DURATION, type ShownToast, type ToastTypeValue } from './Toast';

type LayoutProps = { toast: ShownToast };

type BannerProps = { icon: IconName; size: number; color: string; title: string };

function Banner({ icon, size, color, title }: BannerProps) {
  return (
    <View style={$banner}>
      <View style={$bannerIcon}>
        <Icon name={icon} size={size} color={color} />
      </View>
      <Text
        preset="Text sm"
        weight="medium"
        numberOfLines={3}
        text={title}
        color={colors.text.primary}
        style={$bannerText}
      />
    </View>
  );
}

/** Placed above the tab bar or below the header. */
function NoConnection({ toast }: LayoutProps) {
  const { t } = useLocalization();
  const { top, bottom } = useSafeAreaInsets();
  // Empties the banner as soon as it is hidden, not only when it is unmounted. The hooks have to
  // stay above this return, so that they run in the same order on each render.
  if (!toast.isVisible) return null;
  const isBelow = toast.position === 'bottom';
  // A negative distance moves the banner up. At the bottom, `withConnectionToast` passes an offset
  // of 0, so the shift alone lifts it over the tab bar. At the top, the shift is added to
  // `topOffset`: with an inset of 47 it is 23 + 47 = 70, which with the default 40 gives 110 from
  // the top edge. With no inset, the minimum of 30 gives 23 + 30 + 40 = 93.
  const distance = isBelow ? -TAB_BAR_HEIGHT - getSpaceBelowTabBar(bottom) : 23 + Math.max(top, 30);
  return (
    <View style={[$wide, isBelow && $gap, { transform: [{ translateY: distance }] }]}>
      <Banner icon="wifiOff" size={22} color={colors.text.primary} title={t.toasts.noConnection.title()} />
    </View>
  );
}

/**
 * Needs no shift of its own, because `showErrorToast` passes the offset that it wants. Without
 * `props.title` the banner shows only its icon.
 */
function ErrorBanner({ toast }: LayoutProps) {
  if (!toast.isVisible) return null;
  return (
    <View style={$wide}>
      <Banner icon="circleAlert" size={24} color={colors.lunar.alert} title={toast.props?.title ?? ''} />
    </View>
  );
}

/** More transparent on iOS, where the background is blurred. */
const squareFill =
  Platform.OS === 'ios'
    ? { dark: '#FFFFFFA3', light: '#EEF0F6A3' }
    : { dark: colors.greyscale.white, light: '#EEF0F6AD' };

/**
 * The fill is light in both themes, so the icon and the text keep fixed dark colours instead of
 * following the theme. Touches pass through to the screen below.
 */
function Square({ icon, title }: { icon: IconName; title: string }) {
  const { key } = useTheme();
  // The box is centred in an area of 70% of the window's height. With the default `bottomOffset`
  // of 120 and a window 800 high, the area is 560 high and its centre lies at 120 + 280 = 400, the
  // middle of the window. The hook renders again when the window changes its size.
  const { height } = useWindowDimensions();
  return (
    <View pointerEvents="none" style={[$middle, { height: height * 0.7 }]}>
      <Blur style={[$square, $glass, { backgroundColor: adaptable(key, squareFill.dark, squareFill.light) }]}>
        <View style={$squareIcon}>
          <Icon name={icon} size={30} color={colors.lunar.dark60} />
        </View>
        <Text
          preset="Text sm"
          weight="semiBold"
          align="center"
          numberOfLines={2}
          text={title}
          color={colors.lunar.dark130}
          style={$squareText}
        />
      </Blur>
    </View>
  );
}

/**
 * Also confirms that a campaign was sent, so a change of its text or icon shows there too.
 */
function ChatExported() {
  const { t } = useLocalization();
  return <Square icon="send" title={t.exportChat.success()} />;
}

function AttachmentSaved() {
  const { t } = useLocalization();
  return <Square icon="check" title={t.toasts.attachmentSaved.title()} />;
}

function SelectAttachmentsLimit() {
  const { t } = useLocalization();
  return (
    <View style={$wide}>
      <Blur style={[$limit, $glass]}>
        <Text
          preset="Text sm"
          weight="medium"
          align="center"
          numberOfLines={2}
          text={t.selectAttachments.limit.title()}
          color={colors.lunar.dark60}
        />
      </Blur>
    </View>
  );
}

/**
 * Start of the way up and end of the way down. With the default `bottomOffset` of 120, the top
 * edge of the box, which is 100 high, lies 220 above the bottom, so a shift of 300 takes it off
 * the screen.
 */
const HIDDEN = { transform: 'translateY(300px)' };
/**
 * 'both' keeps the last frame when an animation has ended. Without it the box would jump back to
 * its unshifted place after rising.
 */
const $move = { animationFillMode: 'both' as const, animationTimingFunction: 'ease-out' as const };

function createMoves() {
  // The present height: a browser's window may have been turned or resized since the start.
  const shown = { transform: `translateY(${-Dimensions.get('window').height * 0.3}px)` };
  // In a window 800 high, `shown` lifts the box by 240, so its lower edge rests at 120 + 240 = 360
  // and its centre at 410. The way down must not take longer than `EXIT_DURATION`, after which the
  // toast is unmounted.
  return {
    $rise: { ...$move, animationName: { from: HIDDEN, to: shown }, animationDuration: 350 },
    $sink: { ...$move, animationName: { from: shown, to: HIDDEN }, animationDuration: EXIT_DURATION },
  };
}

/** Moves up to the middle of the screen and down again. */
function Success({ toast: { isVisible, props } }: LayoutProps) {
  const { t } = useLocalization();
  // Passing the function itself makes it run once for each mounted toast. Both animations thus
  // share the same height, and later renders reuse the same keyframes. The next toast has another
  // key in the controller and measures again.
  const [{ $rise, $sink }] = useState(createMoves);
  return (
    <Motion style={[$wide, isVisible ? $rise : $sink]}>
      <Blur style={[$success, { width: props?.variant === 'medium' ? 250 : 150 }]}>
        <Icon name="circleCheck" size={26} color={colors.text.primary} />
        <Text align="center" numberOfLines={2} text={props?.title || t.common.success()} style={$successText} />
      </Blur>
    </Motion>
  );
}

function ReplyAdded() {
  const { t } = useLocalization();
  const { accent } = useColours();
  const { top } = useSafeAreaInsets();
  // Keeps the pill below the status bar: an inset of 47 gives 47, an inset of 20 gives 35. The
  // toast's own offset is added to it.
  const $place = { marginTop: Math.max(top, 35), backgroundColor: accent };
  return (
    <View style={$wide}>
      <View style={[$pill, $place]}>
        <Text text={t.reviews.withAnswer()} numberOfLines={1} color={colors.text.primary} style={text.directsCount} />
      </View>
    </View>
  );
}

/**
 * The `Record` type makes a new toast type without a layout a type error. The controller relies on
 * this, as it has no fallback.
 */
export const toastLayouts: Record<ToastTypeValue, ComponentType<LayoutProps>> = {
  noConnection: NoConnection,
  error: ErrorBanner,
  chatExported: ChatExported,
  attachmentSaved: AttachmentSaved,
  selectAttachmentsLimit: SelectAttachmentsLimit,
  success: Success,
  reviewReplyAdded: ReplyAdded,
};

/** In the browser, a style blurs the background. On Android it is not blurred. */
const $glass = Platform.OS === 'web' && ({ backdropFilter: 'blur(16px)' } as ViewStyle);
/**
 * Has to stand before the styles that spread it, because they are built in order when the module
 * loads. The components above read these styles only when they render.
 */
const $centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * 'box-none' lets touches beside the toast reach the screen below.
 */
const $wide: ViewStyle = { width: '100%', alignItems: 'center', pointerEvents: 'box-none' };
const $gap: ViewStyle = { paddingBottom: 8 };
/**
 * 'stretch' overrides the centring of `$wide`, so the banner fills the width except for its
 * margins. It has a minimum height only, since a title may take three lines.
 */
const $banner: ViewStyle = {
  alignSelf: 'stretch',
  marginHorizontal: 16,
  minHeight: 48,
  paddingVertical: 10,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: borders.md,
  backgroundColor: colors.darkmode.dark190,
};
const $bannerIcon: ViewStyle = { width: 24, height: 24, ...$centred };
/**
 * Lets a long title wrap instead of running past the banner's edge.
 */
const $bannerText: TextStyle = { flexShrink: 1, paddingLeft: 10 };
const $middle: ViewStyle = { width: '100%', ...$centred };
const $square: ViewStyle = { width: 109, height: 109, borderRadius: borders.xlg, overflow: 'hidden', ...$centred };
const $squareIcon: ViewStyle = { width: 34, height: 34, ...$centred };
const $squareText: TextStyle = { marginTop: 2, paddingHorizontal: 11 };
const $limit: ViewStyle = {
  width: 200,
  height: 75,
  borderRadius: borders.lg,
  overflow: 'hidden',
  backgroundColor: '#FFFFFFB2',
  ...$centred,
};
const $success: ViewStyle = {
  height: 100,
  paddingHorizontal: 12,
  gap: 6,
  borderRadius: 12,
  overflow: 'hidden',
  opacity: 0.99,
  backgroundColor: colors.background.secondary,
  ...$centred,
};
const $successText: TextStyle = {
  fontFamily: fonts.primary,
  fontWeight: '600',
  fontSize: 12,
  color: colors.text.primary,
};
const $pill: ViewStyle = { width: 101, height: 32, borderRadius: borders.xlg, ...$centred };
