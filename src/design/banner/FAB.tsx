/*
 * Builds a floating button from a press area with two layers inside: a coloured ground with the
 * shadow, and the icon or spinner above it. The press area holds the place on screen, while both
 * layers share one transition, so they fade and shrink together. `visible` drives that transition
 * and also turns off presses and hides the button from assistive technology. `WriteButton` is the
 * same button with a fixed icon, colours and place.
 */
import { type AccessibilityState, ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { Icon as NamedIcon } from '../icons/Icon';
import type { IconComponent, IconProps } from '../icons/types';
import { Motion } from '../motion/Motion';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { withAlpha } from '../theme/withAlpha';

type Props = Omit<PressProps, 'children' | 'style'> & {
  Icon?: IconComponent;
  /** The colour of icon and spinner and, with low opacity, of the disabled background. */
  color?: string;
  /**
   * The background while enabled, and also while disabled if there is no `color` to derive a faint
   * one from.
   */
  accent?: string;
  small?: boolean;
  /**
   * Only swaps the icon for a spinner. Presses still count unless `disabled` is set as well.
   */
  loading?: boolean;
  /** Fades the button in and out while it stays mounted. */
  visible?: boolean;
  accessibilityLabel?: string;
  /**
   * Only `checked`, `selected` and `expanded` are read from it. Use the `disabled` prop to disable
   * the button.
   */
  accessibilityState?: AccessibilityState;
  /** A background colour here overrides all others. */
  style?: StyleProp<ViewStyle>;
};

/** The round button that floats over a list. */
export function FAB({
  Icon,
  color,
  accent = 'black',
  small = false,
  disabled = false,
  loading = false,
  visible = true,
  accessibilityLabel = 'FAB',
  accessibilityState,
  style,
  testID,
  ...rest
}: Props) {
  // Undefined while enabled or without a `color`, so that the next line falls back to `accent`.
  const faint = disabled && color ? withAlpha(color, 0.12) : undefined;
  // Takes the background out of the caller's style, because the ground draws it and must fade with
  // it. The radius goes to both the ground and the press area, and everything else only to the
  // press area. Flattening a missing style gives undefined, hence the empty object.
  const { backgroundColor = faint ?? accent, borderRadius = 28, ...$place } = StyleSheet.flatten(style) ?? {};
  // Appearing takes 200 ms and disappearing 150 ms. `$gone` comes last and holds the values to
  // which the layers move when hidden.
  const $shown = [$fade, { transitionDuration: visible ? 200 : 150 }, !visible && $gone];
  // Sets the size of the content, from which the press area gets its own unless `style` has a
  // width and height. The default radius of 28 is at least half of either size, so both are
  // circles.
  const size = small ? 40 : 56;
  return (
    <Press
      {...rest}
      feedback="shrink"
      label={accessibilityLabel}
      checked={accessibilityState?.checked}
      selected={accessibilityState?.selected}
      expanded={accessibilityState?.expanded}
      disabled={disabled || !visible}
      isHidden={!visible}
      style={[$centre, { borderRadius }, $place]}
    >
      <Motion style={[$ground, !disabled && $raised, { backgroundColor, borderRadius }, $shown]} />
      <Motion testID={testID} style={[$content, { width: size, height: size }, $shown]}>
        {loading ? (
          <ActivityIndicator aria-hidden size={18} color={color} />
        ) : (
          Icon && <Icon width={20} height={20} color={color} />
        )}
      </Motion>
    </Press>
  );
}

type WriteProps = { label: string; testID: string; onPress: () => void };

/** The button above the tab bar with which the user starts a conversation. */
export const WriteButton = ({ label, ...rest }: WriteProps) => (
  <FAB
    {...rest}
    Icon={Pen}
    small
    accessibilityLabel={label}
    accent={useColours().accent}
    color={colors.text.primary}
    style={$aboveTabs}
  />
);

/** `FAB` would draw this icon too small. */
const Pen = ({ color }: IconProps) => <NamedIcon name="squarePen" size={26} color={color} />;

/**
 * Leaves 16 between the button and the tab bar. The size of 48 applies to the press area and its
 * ground, with the content of a small button, 40 wide, centred inside.
 */
const $aboveTabs: ViewStyle = { position: 'absolute', right: 16, bottom: 16 + TAB_BAR_HEIGHT, width: 48, height: 48 };
const $centre: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * Fills the press area without taking part in its layout, so the ground has no influence on the
 * button's size.
 */
const $ground: ViewStyle = { ...StyleSheet.absoluteFill, pointerEvents: 'none' };
const $raised: ViewStyle = { boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.3)' };
const $fade = { transitionProperty: ['opacity' as const, 'transform' as const] };
const $gone: ViewStyle = { opacity: 0, transform: [{ scale: 0.8 }] };
const $content: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
};
