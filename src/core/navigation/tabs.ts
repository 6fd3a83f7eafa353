import type { TabRoute } from './types';

/** The tabs' route names, also the keys of every record kept per tab. */
export const Routes = {
  Inbox: 'Home',
  Teamchat: 'Team Chat',
  Profile: 'Profile',
  Reviews: 'Reviews',
} as const satisfies Record<string, TabRoute>;

export const isTabRoute = (name: string): name is TabRoute => (Object.values(Routes) as string[]).includes(name);

/** The bar lies over the tab screens: lists pad their end by it. */
export const TAB_BAR_HEIGHT = 65;
