import { Platform } from 'react-native';
import type { TabRoute } from './types';

/** The tabs' route names. Records that are kept for each tab use them as keys. */
export const Routes = {
  Inbox: 'Home',
  Teamchat: 'Team Chat',
  Profile: 'Profile',
  Reviews: 'Reviews',
} as const satisfies Record<string, TabRoute>;

export const isTabRoute = (name: string): name is TabRoute => (Object.values(Routes) as string[]).includes(name);

/**
 * Parameters that open the tab "Reviews" at its list. Without them it would show the review that was left open there, which
 * the user would take for the one that a notification or a link is about. A new object each time, because React Navigation
 * ignores one that it has already handled.
 */
export const getReviewListParams = () => ({ screen: 'ReviewList', pop: true }) as const;

/** The tab bar covers the lower end of the screens, so lists add this height to their bottom padding. */
export const TAB_BAR_HEIGHT = 65;
export const TAB_ITEM_HEIGHT = 46;

/**
 * The space between the tab bar and the lower edge of the screen. Android's navigation bar, whose height is `inset`, lies
 * over the app. It may only cover the free part of the tab bar below the items.
 */
export const getSpaceBelowTabBar = (inset: number) =>
  Platform.OS === 'android' ? Math.max(0, inset - (TAB_BAR_HEIGHT - TAB_ITEM_HEIGHT)) : 0;
