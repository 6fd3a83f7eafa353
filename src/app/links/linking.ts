import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { jumpTo, navigate, navigationRef } from '@/core/navigation/navigationService';
import { getReviewListParams, Routes } from '@/core/navigation/tabs';
import type { RouteName, RouteParams, TabRoute } from '@/core/navigation/types';
import { getActor } from '@/core/session/Actor';
import { addMarks, removeMarks } from '@/platform/addressMarks';
import { pageOrigin } from '@/platform/links';
import { settings } from '@/platform/settings';

type State = NavigationState | PartialState<NavigationState>;

type TabPaths = { [Name in TabRoute]: string };

const createConfig = (tabs: TabPaths) => {
  const screens = {
    AuthorizedParent: {
      screens: {
        Authorized: {
          // "Main" stays below a screen that was opened by a link.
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
  };
  // `RouteParams` lists the routes of all navigators together, while this type expects only those of the outermost one.
  return { screens } as NonNullable<LinkingOptions<RouteParams>['config']>;
};

/**
 * Maps the paths of the web application to routes. Only "team-chat" does not exist there; it was added for this app.
 */
const LINKING_ROUTES_CONFIG = createConfig({
  Reviews: 'reviews',
  Profile: 'settings/*',
  'Team Chat': 'team-chat',
  Home: '*',
});

/** The browser's address of each tab, so that a reload shows the same tab. */
const ADDRESSES = createConfig({ Reviews: 'reviews', Profile: 'settings/profile', 'Team Chat': 'team-chat', Home: '' });

/** Screens that have an address, with the parameters that it contains. */
const addressed: Record<string, string[]> = {
  Chat: ['conversationId'],
  TeamchatChat: ['id'],
  ...(__DEV__ && { Gallery: ['section'] }),
};
const outerFrames = ['AuthorizedParent', 'Authorized', 'Main'];
const frames = [...outerFrames, ...Object.values(Routes)];

/**
 * The address of a conversation or a chat also names its workspace. Without it a reload would look for the chat in the
 * workspace that was chosen last, perhaps in another browser tab.
 */
function getAddressParams({ name, params }: State['routes'][number]) {
  const names = addressed[name];
  if (!names) return;
  const values = names.map((key) => [key, (params as Record<string, unknown> | undefined)?.[key]]);
  return { ...Object.fromEntries(values), workspaceId: getActor().workspaceId };
}

function findAddressed(state: State) {
  const shown = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  const last = shown.findLastIndex(({ name }) => frames.includes(name) || name in addressed);
  return { shown, last: Math.max(last, 0) };
}

/**
 * Sheets, pickers and screens with functions as parameters cannot be restored after a reload. For them the address of
 * the nearest screen below is used.
 */
function toAddressableState(state: State): State {
  const { shown, last } = findAddressed(state);
  const routes = shown.slice(0, last + 1).map((route) => ({
    name: route.name,
    params: getAddressParams(route),
    // Screens inside a tab have no address of their own.
    state: outerFrames.includes(route.name) && route.state ? toAddressableState(route.state) : undefined,
  }));
  return { index: routes.length - 1, routes } as State;
}

/** The number of open screens above the one whose address is used. */
function countAbove(state: State): number {
  const { shown, last } = findAddressed(state);
  const inner = shown[last]?.state;
  return shown.length - 1 - last + (inner ? countAbove(inner) : 0);
}

/** Links that begin with one of these addresses open the app. */
const APP_LINKS = [settings.WEB_APP_URL, settings.WEB_APP_STAGING_URL, pageOrigin].filter(Boolean);

function getPath(url: string) {
  const prefix = APP_LINKS.find((link) => url.startsWith(link) && /^([/?#]|$)/.test(url.slice(link.length)));
  return prefix && (url.slice(prefix.length) || '/');
}

/** The app also receives addresses that name no screen, such as the one at the end of a sign-in. */
export const isAppLink = (url: string) => getPath(url) !== undefined;

/**
 * Drops the query, so that a link cannot set other parameters of a screen. Otherwise a link could, for example, fill in
 * a mail that the user then sends.
 */
const getLinkedState: typeof getStateFromPath = (path, options) => {
  const state = getStateFromPath(path.replace(/[?#].*/s, ''), options);
  // The browser's address stays as it is. It names the workspace.
  const route = findInnermost(state);
  if (route) Object.assign(route, { path });
  return state;
};

function findInnermost(state?: PartialState<NavigationState>) {
  let route = state?.routes.at(-1);
  while (route?.state) route = route.state.routes.at(-1);
  return route;
}

const findRoute = (path: string) => findInnermost(getLinkedState(path, LINKING_ROUTES_CONFIG));

/** Whether the address opens a screen that covers the tabs. */
export const isAboveTabs = (url: string) => (findRoute(getPath(url) ?? '')?.name ?? '') in addressed;

/**
 * The state with the inbox selected, which is the first tab, and without the screens above the tabs. The tabs keep their
 * keys, so that they are not mounted again.
 */
function uncoverInbox(state: State): State {
  // The tabs' history always begins with the first tab.
  if (state.type === 'tab') return { ...state, index: 0, history: state.history?.slice(0, 1) } as State;
  const [first] = state.routes;
  const route = first?.state ? { ...first, state: uncoverInbox(first.state) } : first;
  return { ...state, index: 0, routes: [route] } as State;
}

export const linking: LinkingOptions<RouteParams> = {
  prefixes: APP_LINKS,
  config: LINKING_ROUTES_CONFIG,
  getPathFromState: (state) => addMarks(getPathFromState(toAddressableState(state), ADDRESSES), countAbove(state)),
  getStateFromPath(path, options) {
    // A reload closes the sheets that the marks stand for.
    const address = removeMarks(path);
    // "Back" leads here from a linked chat, since `putAddressBelow` has inserted this address, and from a reloaded tab.
    return address === '/' && navigationRef.isReady()
      ? (uncoverInbox(navigationRef.getRootState() as State) as PartialState<NavigationState>)
      : getLinkedState(address, options);
  },
  // On phones, leave the links to `useIncomingLinks`, which waits until the app can show their screen. In the browser
  // React Navigation calls neither of these: it reads the page's address itself.
  getInitialURL: () => null,
  subscribe: () => () => {},
};

/** Opens the screen that the address names, above the current one. */
export function openLink(url: string) {
  const route = findRoute(getPath(url) ?? '');
  // Show the team chat's tab below, so that "back" leads there.
  if (route?.name === 'TeamchatChat') jumpTo(Routes.Teamchat);
  if (route?.name === Routes.Reviews) return navigate(Routes.Reviews, getReviewListParams());
  navigate((route?.name ?? Routes.Inbox) as RouteName, route?.params as never);
}

/** The id of the workspace in a link, if it names one. */
export function getLinkedWorkspaceId(url: string) {
  return URL.canParse(url) ? new URL(url).searchParams.get('workspaceId') : null;
}
