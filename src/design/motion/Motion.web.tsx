import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { Preset } from './Preset';

type Steps = Record<string, object>;
type MotionStyle = ViewStyle & { animationName?: Steps; animationDuration?: number; transitionDuration?: number };
type Props = Omit<ViewProps, 'style'> & { entering?: Preset; exiting?: Preset; style?: unknown };

const rules = new WeakMap<Steps, ViewStyle>();

/** Creates the CSS rule of the keyframes once. */
function toRule(steps: Steps) {
  const rule = rules.get(steps) ?? StyleSheet.create({ rule: { animationKeyframes: steps } as ViewStyle }).rule;
  rules.set(steps, rule);
  return rule;
}

function toBrowserStyle(style: unknown) {
  const flat: MotionStyle = StyleSheet.flatten(style as ViewStyle) ?? {};
  const { animationName, animationDuration, transitionDuration, ...plain } = flat;
  return [
    plain,
    animationName && [toRule(animationName), { animationDuration: `${animationDuration}ms` } as ViewStyle],
    transitionDuration !== undefined && ({ transitionDuration: `${transitionDuration}ms` } as ViewStyle),
  ];
}

export function Motion({ entering, exiting, style, ...rest }: Props) {
  const view = useRef<HostInstance>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only for appearing and disappearing, not for changes
  useLayoutEffect(() => {
    // In the browser the reference is the HTML element, which its type does not say.
    const element = view.current as unknown as HTMLElement;
    entering?.play(element);
    return () => exiting?.playOut(element);
  }, []);

  return <View {...rest} ref={view} style={toBrowserStyle(style)} />;
}
