import { type ThemeKey, themes } from './themes';

/**
 * Returns the value for the current theme. If there is no light value (or it is '', 0 or false), the dark one is used.
 */
export function adaptable<Dark, Light = Dark>(key: ThemeKey | undefined, dark: Dark, light?: Light): Dark | Light {
  return (key ?? themes.dark) === themes.dark ? dark : light || dark;
}

/** `adaptable` for animated styles. */
export function adaptableAsWorklet<Dark, Light = Dark>(
  key: ThemeKey | undefined,
  dark: Dark,
  light?: Light,
): Dark | Light {
  'worklet';
  return (key ?? themes.dark) === themes.dark ? dark : light || dark;
}
