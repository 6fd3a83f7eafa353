/*
 * Builds the styles of a conversation's row for the dark and the light theme and hands out the set
 * for the current one. Both sets are made when the module loads, so a render only looks one up,
 * and a row gets the same objects again until the theme changes.
 */
import { StyleSheet } from 'react-native';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { weights } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { ROW } from '../../logic/getRowHeight';

/**
 * The styles of a row. Rows render all the time while a list scrolls. To keep that fast the styles are made once for
 * each theme, and the rows use `PlainText`.
 */
function create(key: ThemeKey) {
  const strong = adaptable(key, colors.text.primary, colors.lightmode.text.black);
  // The common part of `label` and `moreLabels`. `as const` keeps values such as "hidden" as exact
  // types; as plain strings the style sheet would not accept them. The hidden overflow clips the
  // background to the rounded corners.
  const chip = {
    ...$presets['Text xxs'],
    fontWeight: weights.medium,
    paddingVertical: 2,
    borderRadius: borders.sm,
    overflow: 'hidden',
  } as const;
  // Where an entry spreads a preset or `chip`, the spread stands first, so that the lines after it
  // win. `label` has no colours here, unlike `moreLabels`, whose colours depend on the theme
  // alone. `highlight` starts out invisible, and `Swipeable` lays an opacity of 1 over it for a
  // selected row.
  return StyleSheet.create({
    // Names and messages in right-to-left scripts stand at the left too, in line with the chips of the row.
    name: { ...$presets.Body, fontWeight: weights.semiBold, flex: 1, textAlign: 'left', color: strong },
    timestamp: {
      ...$presets['Text xxs'],
      fontWeight: weights.medium,
      // A long name is shortened instead of the time.
      flexShrink: 0,
      color: adaptable(key, colors.lunar.dark500, colors.lightmode.text.lightGrey),
    },
    message: {
      ...$presets['Body mb'],
      fontWeight: weights.regular,
      textAlign: 'left',
      color: adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey),
    },
    unread: {
      fontWeight: weights.semiBold,
      color: adaptable(key, colors.greyscale.white, colors.lightmode.text.black),
    },
    note: {
      ...$presets['Body mb'],
      fontWeight: weights.regular,
      flex: 1,
      textAlign: 'left',
      color: adaptable(key, colors.text.primary, colors.lightmode.text.grey),
    },
    author: { fontWeight: weights.semiBold },
    inbox: {
      height: ROW.line,
      maxWidth: '100%',
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 6,
      borderRadius: borders.sm,
      backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey950),
    },
    inboxTitle: {
      ...$presets['Text xxs'],
      fontWeight: weights.medium,
      flexShrink: 1,
      color: adaptable(key, colors.text.primary, colors.lightmode.text.grey),
    },
    badge: {
      ...$presets['Text xs'],
      width: 24,
      paddingVertical: 1.5,
      borderRadius: ROW.line / 2,
      overflow: 'hidden',
      textAlign: 'center',
      color: colors.text.primary,
      backgroundColor: colors.lunar.alert,
    },
    label: { ...chip, paddingHorizontal: 6 },
    moreLabels: {
      ...chip,
      minWidth: 23,
      flexShrink: 0,
      paddingHorizontal: 4,
      textAlign: 'center',
      color: adaptable(key, colors.lunar.dark500, colors.labels.grey200),
      backgroundColor: adaptable(key, colors.lunar.dark150, colors.labels.grey100),
    },
    divider: {
      position: 'absolute',
      left: 8,
      right: 8,
      bottom: 0,
      height: 1,
      backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930),
    },
    /** Reaches over the divider. */
    highlight: {
      ...StyleSheet.absoluteFill,
      borderRadius: borders.md,
      opacity: 0,
      backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey950),
    },
  });
}

/**
 * The names must be those of the theme keys, because `useLook` picks by them; a further theme
 * needs an entry here. Since `create` runs just once for each, it must not read anything that
 * changes later.
 */
const looks = { DARK: create('DARK'), LIGHT: create('LIGHT') };

/**
 * A hook, even where it is called in the middle of JSX as in `Timestamp`: it has to run on every
 * render of the component, never under a condition.
 */
export const useLook = () => looks[useTheme().key];
