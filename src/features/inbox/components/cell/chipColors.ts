import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import { withAlpha } from '@/design/theme/withAlpha';

const HEX = /^#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i;

/** Converts to "#RRGGBB" and drops the opacity. Returns `undefined` for anything that is no hex colour. */
function toHex(color?: string | null): string | undefined {
  const digits = HEX.exec(color ?? '')?.[1];
  if (!digits) return;
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6)}`;
}

/** Relative luminance as accessibility guidelines define it: 0 for black, 1 for white. */
function getLuminance(hex: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
    const share = Number.parseInt(hex.slice(start, start + 2), 16) / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

type Look = ReturnType<typeof useThemeStore.getState>;

/** Background and text of a label chip: the label's own colour, unless it is too close to that of the screen. */
function getChipColors(color: string | null | undefined, { key, isDarkMode }: Look) {
  const hex = toHex(color);
  if (!hex) {
    const background = adaptable(key, colors.common.primary, colors.lightmode.text.grey);
    return { background, title: colors.text.primary };
  }
  const luminance = getLuminance(hex);
  if (isDarkMode && luminance < 0.1) return { background: colors.lunar.dark150, title: colors.lunar.dark500 };
  if (!isDarkMode && luminance >= 0.95) return { background: colors.labels.grey100, title: colors.labels.grey200 };
  return { background: withAlpha(hex, 0.2), title: hex };
}

export const getChipColor = (color?: string | null, look: Look = useThemeStore.getState()) =>
  getChipColors(color, look).background;

export const getChipTitleColor = (color?: string | null, look: Look = useThemeStore.getState()) =>
  getChipColors(color, look).title;
