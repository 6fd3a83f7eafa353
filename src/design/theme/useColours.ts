import { colors } from './colors';
import { type ThemeKey, themes } from './themes';
import { useTheme } from './useTheme';

const { greyscale, lightmode, lunar, primary, text } = colors;

/** The most common colours, each for the dark and the light theme. Use `adaptable` for others. */
const pairs = {
  /** Main texts. */
  ink: [text.primary, lightmode.text.black],
  softInk: [lunar.dark740, lightmode.text.darkGrey],
  /** Secondary texts, such as times and descriptions. */
  hint: [lunar.dark740, lightmode.text.grey],
  faint: [lunar.dark500, lightmode.text.grey],
  faintest: [lunar.dark500, lightmode.text.lightGrey],
  /** Things that can be pressed or are selected. */
  accent: [primary.blue480, primary.primary560],
  /** The background of screens. */
  ground: [lunar.dark60, greyscale.white],
  /** The background of sheets and menus. */
  card: [lunar.dark130, greyscale.white],
  /** The background of initials. */
  avatar: [lunar.dark150, '#1D1F26'],
  /** The background of fields and buttons. */
  surface: [lunar.dark150, greyscale.grey930],
  line: [lunar.dark230, greyscale.grey910],
  softLine: [lunar.dark230, greyscale.grey930],
} as const;

type Colours = { readonly [Name in keyof typeof pairs]: string };

const choose = (side: 0 | 1) =>
  Object.fromEntries(Object.entries(pairs).map(([name, pair]) => [name, pair[side]])) as Colours;
const looks: Record<ThemeKey, Colours> = { [themes.dark]: choose(0), [themes.light]: choose(1) };

/** For screens that are light in every theme. */
export const LIGHT_COLOURS = looks[themes.light];

export const useColours = (): Colours => looks[useTheme().key];
