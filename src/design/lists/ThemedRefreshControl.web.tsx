import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { listenToPull } from './listenToPull';
import type { ThemedRefreshControlProps } from './ThemedRefreshControl';

/**
 * The browser's pull to refresh: stands around the list and listens to its touches. The same mark comes out as a button
 * when a mouse nears the top of the list, or when the keyboard reaches it.
 */
export function ThemedRefreshControl({
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: ThemedRefreshControlProps) {
  const { key } = useTheme();
  const labels = useControlLabels();
  const box = useRef<HostInstance>(null);
  /** How far the mark is out, 1 where it refreshes. */
  const out = useSharedValue(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(
    () =>
      listenToPull(box.current as unknown as HTMLElement, {
        topOffset: progressViewOffset,
        onPull: (share) => out.set(share),
        onHint: (isShown) => out.set(withTiming(isShown ? 1 : 0)),
        onRelease: (share) => {
          out.set(withTiming(0));
          if (share >= 1) refresh();
        },
      }),
    [out, progressViewOffset],
  );

  const $mark = useAnimatedStyle(() => ({
    opacity: interpolate(out.get(), [0, 0.4, 1], [0, 0, 1]),
    pointerEvents: out.get() > 0.9 ? 'auto' : 'none',
    transform: [{ translateY: interpolate(out.get(), [0, 1, 2], [-36, 8, 24]) }, { rotate: `${out.get() * 270}deg` }],
  }));
  const fill = { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.white) };
  return (
    <View ref={box} style={[$box, style]}>
      {children}
      <Animated.View {...mark} style={[$place, { top: progressViewOffset }, $mark]}>
        <Press
          label={labels.refresh}
          onPress={() => {
            out.set(withTiming(0));
            onRefresh?.();
          }}
          style={[$round, fill]}
        >
          <icons.refreshCw size={18} color={adaptable(key, colors.text.primary, colors.greyscale.grey60)} />
        </Press>
      </Animated.View>
    </View>
  );
}

/** Tells the listener which focus is meant. */
const mark: object = { dataSet: { refresh: '' } };

const $box: ViewStyle = { flex: 1, overflow: 'hidden' };
const $place: ViewStyle = { position: 'absolute', alignSelf: 'center', zIndex: 1 };
const $round: ViewStyle = {
  width: 36,
  height: 36,
  borderRadius: 18,
  alignItems: 'center',
  justifyContent: 'center',
  boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.2)',
};
