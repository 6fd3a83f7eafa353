import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { jumpTo, navigate, navigationRef } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import type { RouteName, RouteParams, TabRoute } from '@/core/navigation/types';
import { pageOrigin } from '@/platform/links';
import { settings } from '@/platform/settings';

type State = NavigationState | PartialState<NavigationState>;

type TabPaths = { [Name in TabRoute]: string };

const createConfig = (tabs: TabPaths) => ({
  screens: {
    AuthorizedParent: {
      screens: {
        Authorized: {
          // Stays below a screen that a link opens.
          initialRouteName: 'Main',
          screens: {
            Chat: 'inbox/:conversationId',
            TeamchatChat: 'teamchat/:id',
            Main: { screens: tabs },
            ...(__DEV__ && { Gallery: 'gallery/:section?' }),
          },
        },
      },
    },
  },
});

/** From the paths of the web application to routes. Only the team chat's tab has no page there: the path is our own. */
export const LINKING_ROUTES_CONFIG = createConfig({
  Reviews: 'reviews',
  Profile: 'settings/*',
  'Team Chat': 'team-chat',
  Home: '*',
});

/** The browser's address of a tab leads back to it after a reload. */
const ADDRESSES = createConfig({ Reviews: 'reviews', Profile: 'settings/profile', 'Team Chat': 'team-chat', Home: '' });

/** Screens that can stand alone, with the parameters that their addresses carry. */
const addressed: Record<string, string[]> = {
  Chat: ['conversationId'],
  TeamchatChat: ['id'],
  ...(__DEV__ && { Gallery: ['section'] }),
};
const outerFrames = ['AuthorizedParent', 'Authorized', 'Main'];
const frames = [...outerFrames, ...Object.values(Routes)];

/**
 * Sheets, pickers and parameters that are functions mean nothing after a reload: the address names the nearest screen
 * beneath them.
 */
function toAddressableState(state: State): State {
  const shown = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  const last = shown.findLastIndex(({ name }) => frames.includes(name) || name in addressed);
  const routes = shown.slice(0, Math.max(last, 0) + 1).map((route) => ({
    name: route.name,
    params: Object.fromEntries(
      (addressed[route.name] ?? []).map((name) => [
        name,
        (route.params as Record<string, unknown> | undefined)?.[name],
      ]),
    ),
    // The screens inside a tab have no address of their own.
    state: outerFrames.includes(route.name) && route.state ? toAddressableState(route.state) : undefined,
  }));
  return { index: routes.length - 1, routes } as State;
}

export const APP_LINKS = [settings.WEB_APP_URL, settings.WEB_APP_STAGING_URL, pageOrigin].filter(Boolean);

function getPath(url: string) {
  const prefix = APP_LINKS.find((link) => url.startsWith(link) && /^([/?#]|$)/.test(url.slice(link.length)));
  return prefix && (url.slice(prefix.length) || '/');
}

/** Other addresses reach the app, too: the one that ends a sign-in, or the bare one that only opens it. */
export const isAppLink = (url: string) => getPath(url) !== undefined;

/** Screens take more parameters than a link may set: one that filled in a mail would have it sent in a person's name. */
const getLinkedState: typeof getStateFromPath = (path, options) =>
  getStateFromPath(path.replace(/[?#].*/s, ''), options);

/** The route that a path leads to, without the ones around it. */
function findRoute(path: string) {
  let route = getLinkedState(path, LINKING_ROUTES_CONFIG as never)?.routes.at(-1);
  while (route?.state) route = route.state.routes.at(-1);
  return route;
}

/** Whether the path opens a screen above the tabs. */
export const isAboveTabs = (url: string) => (findRoute(getPath(url) ?? '')?.name ?? '') in addressed;

/** The tabs as they stand under a screen that a link has opened: with their keys, so that they are not made anew. */
function uncoverTabs(state: State): State {
  const [first] = state.routes;
  const route = first?.state && first.name !== 'Main' ? { ...first, state: uncoverTabs(first.state) } : first;
  return { ...state, index: 0, routes: [route] } as State;
}

export const linking: LinkingOptions<RouteParams> = {
  prefixes: APP_LINKS,
  config: LINKING_ROUTES_CONFIG as unknown as LinkingOptions<RouteParams>['config'],
  getPathFromState: (state) => getPathFromState(toAddressableState(state), ADDRESSES as never),
  getStateFromPath: (path, options) =>
    path === '/' && navigationRef.isReady()
      ? (uncoverTabs(navigationRef.getRootState() as State) as PartialState<NavigationState>)
      : getLinkedState(path, options),
  // Links are opened by `openLink`, once the app can show them; only the browser starts from its address.
  getInitialURL: () => null,
  subscribe: () => () => {},
};

/** Shows the screen that the address names; the screen shown before stays below it. */
export function openLink(url: string) {
  const path = getPath(url) ?? '';
  // Going back from a team chat lands on its tab.
  if (path.includes('teamchat')) jumpTo(Routes.Teamchat);
  const route = findRoute(path);
  navigate((route?.name ?? Routes.Inbox) as RouteName, route?.params as never);
}

/** The workspace that a link belongs to. Text that is no address names none. */
export function getLinkedWorkspaceId(url: string) {
  return URL.canParse(url) ? new URL(url).searchParams.get('workspaceId') : null;
}
