import { type ThemeKey, themes } from './themes';

/**
 * Returns the value for the current theme. If there is no light value (or it is '', 0 or false), the dark one is used.
 */
export function adaptable<Dark, Light = Dark>(key: ThemeKey | undefined, dark: Dark, light?: Light): Dark | Light {
  'worklet';
  return (key ?? themes.dark) === themes.dark ? dark : light || dark;
}

/** The name for animated styles, which run on another thread and may only call worklets. */
export const adaptableAsWorklet = adaptable;
