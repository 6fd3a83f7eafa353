import type { TabRoute } from './types';

/** The tabs' route names. Records that are kept for each tab use them as keys. */
export const Routes = {
  Inbox: 'Home',
  Teamchat: 'Team Chat',
  Profile: 'Profile',
  Reviews: 'Reviews',
} as const satisfies Record<string, TabRoute>;

export const isTabRoute = (name: string): name is TabRoute => (Object.values(Routes) as string[]).includes(name);

/** The tab bar covers the lower end of the screens, so lists add this height to their bottom padding. */
export const TAB_BAR_HEIGHT = 65;
