import { type ThemeKey, themes } from './themes';

/** The value for the current look. A falsy light value (none, '', 0, false) falls back to the dark one. */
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
