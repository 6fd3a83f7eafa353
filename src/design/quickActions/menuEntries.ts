import { Platform } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { getCurrentRoute, leaveRoute } from '@/core/navigation/navigationService';
import { copyText } from '@/platform/clipboard';
import { icons } from '../icons/icons';
import type { IconComponent } from '../icons/types';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useThemeStore } from '../theme/themeStore';
import { showFailure } from '../toasts/showFailure';
import type { QuickActionDivider, QuickActionItem } from './types';

type Look = { title: string; Icon: IconComponent; color?: string };
type Press = QuickActionItem['onPress'];

export const toRow = ({ title, Icon, color }: Look, onPress: Press): QuickActionItem => ({
  title,
  Icon,
  iconProps: color ? { color } : undefined,
  titleStyle: [text.chevronTitle, color ? { color } : undefined],
  onPress,
});

export const toTile = ({ title, Icon }: Look, onPress: Press): QuickActionItem => ({ title, Icon, onPress });

export function getDivider(isFirst = false): QuickActionDivider {
  const backgroundColor = adaptable(useThemeStore.getState().key, colors.lunar.dark230, colors.greyscale.grey930);
  return { type: 'divider', style: { height: 1, marginTop: isFirst ? 16 : 8, marginBottom: 8, backgroundColor } };
}

/**
 * For actions that run after the menu has closed. `leaving`: the key of a screen to
 * close before, because the action removes what it shows.
 */
export const closeThen =
  (run: () => unknown, leaving?: string): Press =>
  async (close) => {
    haptic.medium();
    await close();
    if (leaving) leaveRoute(leaving);
    await run();
  };

/**
 * For actions that open a window of the system: a picker or a web page. On iOS it must wait until the menu has closed:
 * otherwise the system removes the window together with the menu, and refuses to open another one. Browsers only open a
 * picker or a new tab directly after the press.
 */
export const closeForWindow =
  (open: () => unknown): Press =>
  async (close) => {
    haptic.medium();
    const closed = close();
    if (Platform.OS !== 'web') await closed;
    await open();
  };

/** Copies a text. Does not wait for the menu to close, because some browsers only allow it directly after the press. */
export const toCopyAction = (title: string, copied: string): QuickActionItem => ({
  title,
  Icon: icons.copy,
  onPress: async (close) => {
    haptic.medium();
    void close();
    await copyText(copied).catch((failure) => showFailure(title, failure));
  },
});

/** The route key of the conversation from which a menu is opened, if it is one. */
export function getOpenChat(): string | undefined {
  const route = getCurrentRoute();
  return route?.name === 'Chat' ? route.key : undefined;
}
