import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationState,
  type PartialState,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { isTabRoute } from './tabs';
import type { RouteName, RouteParams, TabRoute } from './types';

/** The reference to the root navigation container, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export const DRAWER_ID = 'DRAWER';
export const TABS_ID = 'TABS';

type AnyState = NavigationState | PartialState<NavigationState>;
type Target<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/**
 * Finds a navigator's key. React Navigation delivers an action only to navigators that hold the focused route, unless
 * the action names another one as its target.
 */
function findNavigatorKey(isWanted: (state: AnyState) => boolean) {
  let found: string | undefined;
  const visit = (candidate: AnyState | undefined) => {
    if (!candidate || found) return;
    if (isWanted(candidate)) found = candidate.key;
    else for (const route of candidate.routes) visit(route.state);
  };
  visit(navigationRef.getRootState());
  return found;
}

/** The visible screen. Undefined until the navigation is ready. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/**
 * Returns a function that tells whether the screen that is visible now still is. Ask it before you open something after a
 * late answer, which would otherwise cover another screen.
 */
export function watchCurrentScreen() {
  const key = getCurrentRoute()?.key;
  return () => getCurrentRoute()?.key === key;
}

const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

const CHATS: readonly string[] = ['Chat', 'TeamchatChat'];

/**
 * Whether a chat has been opened above the screen with this name, for example from a notification. Never true for "Main"
 * and for chats themselves: they are shown again even if that closes a chat.
 */
const isBelowChat = (name: string) =>
  name !== 'Main' &&
  !CHATS.includes(name) &&
  findNavigatorKey(({ routes }) => {
    const place = routes.findLastIndex((route) => route.name === name);
    return place >= 0 && routes.slice(place).some((route) => CHATS.includes(route.name));
  }) !== undefined;

export function navigate<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (!navigationRef.isReady()) return;
  // Tabs are screens of "Main", which another screen may cover. With `pop`, a screen that is already open is shown
  // again instead of being opened twice, and all screens above it close. A sheet below a chat is therefore opened anew.
  const action = isTabRoute(name)
    ? CommonActions.navigate('Main', { screen: name, params }, { pop: true })
    : CommonActions.navigate(name, params, { pop: !isBelowChat(name) });
  navigationRef.dispatch(action);
}

/** Opens a route that is shown as a bottom sheet or as a modal card. */
export const openBottomSheet = <Name extends RouteName>(...target: Target<Name>) => navigate<Name>(...target);

export function push<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

export function replace<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/**
 * If the screen is open already, closes those above it and keeps its other parameters. Otherwise it replaces the current
 * screen.
 */
export function popTo<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popTo(name, params, { merge: true }));
}

/** Replaces the open sheet by another sheet. */
export const replaceToBottomSheet = replace;
/** Replaces the open sheet by a full-height card. */
export const replaceToStackSheet = replace;

export function pop(count: number) {
  if (canGoBack()) navigationRef.dispatch(StackActions.pop(count));
}

export function popToTop() {
  if (canGoBack()) navigationRef.dispatch(StackActions.popToTop());
}

export function goBack() {
  if (canGoBack()) navigationRef.goBack();
}

/** Closes the screen with this route key, even if another one covers it. A `count` of 2 also closes the one below. */
export function leaveRoute(key: string, count = 1) {
  if (!navigationRef.isReady()) return;
  const target = findNavigatorKey(({ routes }) => routes.some((route) => route.key === key));
  if (target) navigationRef.dispatch({ ...StackActions.pop(count), source: key, target });
}

export function jumpTo<Name extends TabRoute>(...[name, params]: Target<Name>) {
  if (!navigationRef.isReady()) return;
  const target = findNavigatorKey(({ type }) => type === 'tab');
  if (target) navigationRef.dispatch({ ...TabActions.jumpTo(name, params), target });
}

function dispatchToDrawer(action: { type: string }) {
  if (!navigationRef.isReady()) return;
  const target = findNavigatorKey(({ type }) => type === 'drawer');
  if (target) navigationRef.dispatch({ ...action, target });
}

export const openDrawer = () => dispatchToDrawer(DrawerActions.openDrawer());
export const closeDrawer = () => dispatchToDrawer(DrawerActions.closeDrawer());
