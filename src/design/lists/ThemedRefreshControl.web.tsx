import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { firstIcons } from '../icons/firstIcons';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { LIGHT_COLOURS, useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { listenToPull } from './listenToPull';
import { $refreshMark } from './refreshMark';
import type { ThemedRefreshControlProps } from './ThemedRefreshControl';

/**
 * Pull to refresh for the browser. It surrounds the list and listens to its touch events. For mouse and keyboard users
 * the same icon appears as a button when the wheel is turned upwards at the top of the list or the button gets the focus.
 */
export function ThemedRefreshControl({
  onRefresh,
  isAlwaysLight = false,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: ThemedRefreshControlProps) {
  const { key } = useTheme();
  const themed = useColours();
  const labels = useControlLabels();
  const box = useRef<HostInstance>(null);
  const place = useRef<HostInstance>(null);
  const refresh = useEffectEvent(() => onRefresh?.());

  useLayoutEffect(() => {
    // Also when a property changes: the old listeners, which would have hidden the icon, are gone.
    move(place, 0, false);
    if (!enabled) return;
    // In the browser the reference is the HTML element, which its type does not say.
    return listenToPull(box.current as unknown as HTMLElement, {
      onPull: (share) => move(place, share, false),
      onHint: (isShown) => move(place, isShown ? 1 : 0),
      onRelease: (share) => {
        move(place, 0);
        if (share >= 1) refresh();
      },
    });
  }, [enabled]);

  const { ink } = isAlwaysLight ? LIGHT_COLOURS : themed;
  const { white } = colors.greyscale;
  const fill = { backgroundColor: isAlwaysLight ? white : adaptable(key, colors.lunar.dark230, white) };
  return (
    <View ref={box} style={[$box, style]}>
      {children}
      <View {...mark} ref={place} style={[$place, { top: progressViewOffset }]}>
        <Press
          isHidden={!enabled}
          label={labels.refresh}
          onPress={() => {
            move(place, 0);
            onRefresh?.();
          }}
          style={[$refreshMark, fill]}
        >
          <firstIcons.refreshCw size={18} color={ink} />
        </Press>
      </View>
    </View>
  );
}

/** The icon's position and opacity. `share`: how far the list is pulled; at 1 it refreshes. */
const getPlace = (share: number) => ({
  opacity: `${(share - 0.4) / 0.6}`,
  pointerEvents: share > 0.9 ? 'auto' : 'none',
  transform: `translateY(${share < 1 ? 44 * share - 36 : 16 * share - 8}px) rotate(${share * 270}deg)`,
});

function move(place: RefObject<HostInstance | null>, share: number, isGliding = true) {
  const { style } = place.current as unknown as HTMLElement;
  Object.assign(style, getPlace(share), { transition: isGliding ? 'all 300ms ease-in-out' : 'none' });
}

/** Lets `listenToPull` recognise the refresh button. */
const mark = { dataSet: { refresh: '' } };

const $box: ViewStyle = { flex: 1, overflow: 'hidden' };
const $place: ViewStyle = { position: 'absolute', alignSelf: 'center', zIndex: 1 };
