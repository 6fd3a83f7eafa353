export const themes = { dark: 'DARK', light: 'LIGHT', system: 'SYSTEM' } as const;

/** The look on the screen. `adaptable` chooses the light value for every key but "DARK". */
export type ThemeKey = 'DARK' | 'LIGHT';
export type ThemeScheme = ThemeKey | 'SYSTEM';
/** The system's colour scheme, as React Native reports it. */
export type SystemScheme = 'dark' | 'light' | 'unspecified' | null | undefined;
