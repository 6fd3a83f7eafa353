import { colors } from './colors';
import { type ThemeKey, themes } from './themes';
import { useTheme } from './useTheme';

const { greyscale, lightmode, lunar, primary, text } = colors;

/** The colours that screens are made of, in the dark and in the light look. The rare ones are chosen by `adaptable`. */
const pairs = {
  /** What is read first. */
  ink: [text.primary, lightmode.text.black],
  softInk: [lunar.dark740, lightmode.text.darkGrey],
  /** Titles of groups, times, what explains. */
  hint: [lunar.dark740, lightmode.text.grey],
  faint: [lunar.dark500, lightmode.text.grey],
  faintest: [lunar.dark500, lightmode.text.lightGrey],
  /** What can be pressed or is chosen. */
  accent: [primary.blue480, primary.primary560],
  /** Behind everything. */
  ground: [lunar.dark60, greyscale.white],
  /** Lies on the ground: sheets, menus. */
  card: [lunar.dark130, greyscale.white],
  /** Fields, marks and buttons. */
  surface: [lunar.dark150, greyscale.grey930],
  line: [lunar.dark230, greyscale.grey910],
  softLine: [lunar.dark230, greyscale.grey930],
} as const;

type Colours = { readonly [Name in keyof typeof pairs]: string };

const choose = (side: 0 | 1) =>
  Object.fromEntries(Object.entries(pairs).map(([name, pair]) => [name, pair[side]])) as Colours;
const looks: Record<ThemeKey, Colours> = { [themes.dark]: choose(0), [themes.light]: choose(1) };

export const useColours = (): Colours => looks[useTheme().key];
