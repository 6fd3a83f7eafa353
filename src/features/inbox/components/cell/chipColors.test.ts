/*
 * Checks the background and title of label chips in both themes. The functions are called without
 * a look, so they read the theme that each case has just put into the store.
 */
import { useThemeStore } from '@/design/theme/themeStore';
import { getChipColor, getChipTitleColor } from './chipColors';

test.each([
  ['DARK', '#000000', '#24252B', '#757888'],
  ['LIGHT', '#000000', '#00000033', '#000000'],
  ['LIGHT', '#FFFFFF', '#E8ECF3', '#464E5B'],
  ['DARK', '#fff', '#ffffff33', '#ffffff'],
  ['LIGHT', 'sea green', '#7D8191', '#FFFFFF'],
  ['LIGHT', undefined, '#7D8191', '#FFFFFF'],
] as const)('in the theme %s a label with the colour %s is readable', (scheme, color, background, title) => {
  useThemeStore.getState().setTheme(scheme);
  expect([getChipColor(color), getChipTitleColor(color)]).toEqual([background, title]);
});
