export const themes = { dark: 'DARK', light: 'LIGHT', system: 'SYSTEM' } as const;

export type ThemeKey = 'DARK' | 'LIGHT';
export type ThemeScheme = ThemeKey | 'SYSTEM';
/** What the operating system reports. */
export type SystemScheme = 'dark' | 'light' | 'unspecified' | null | undefined;
