/*
 * Builds the menu entries for changing and removing the profile picture. The caller decides with
 * `clear` whether there is something to remove.
 */
import { icons } from '@/design/icons/icons';
import { closeForWindow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';

type Actions = {
  select: () => void;
  /** Without it the menu has no row to remove the picture. */
  clear?: () => void;
};

/** The menu of the user's own profile picture. */
export function getAvatarVerticalQuickActions({ select, clear }: Actions): QuickActionItem[] {
  const texts = getTranslator().editProfile.new.avatar.actions;
  // Read once per call and not subscribed to: after a change of theme the menu has to be built
  // again to get the new colour.
  const color = useThemeStore.getState().theme.colors.lunar.alert;
  const change: QuickActionItem = {
    title: texts.add(),
    Icon: icons.image,
    iconProps: { width: 20, height: 20 },
    onPress: closeForWindow(select),
  };
  if (!clear) return [change];
  const remove: QuickActionItem = {
    title: texts.remove(),
    Icon: icons.trash2,
    iconProps: { width: 22, height: 22 },
    iconStyle: { color },
    titleStyle: { color },
    // Removes the picture before the menu closes.
    onPress: (close) => {
      clear();
      close();
    },
  };
  return [change, remove];
}
