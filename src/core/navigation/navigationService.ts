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

/** The one reference to the root navigation container. It outlives every navigator. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export const DRAWER_ID = 'DRAWER';
export const TABS_ID = 'TABS';

type AnyState = NavigationState | PartialState<NavigationState>;
type Target<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

const EMPTY_STATE: PartialState<NavigationState> = { index: 0, routes: [] };

/** Actions of the kit reach only navigators that hold the focused route, or the one named as target. */
function findNavigatorKey(
  isWanted: (state: AnyState) => boolean,
  state: AnyState | undefined = navigationRef.getRootState(),
) {
  let found: string | undefined;
  const visit = (candidate: AnyState | undefined) => {
    if (!candidate || found) return;
    if (isWanted(candidate)) found = candidate.key;
    else for (const route of candidate.routes) visit(route.state);
  };
  visit(state);
  return found;
}

const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

export function navigate<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (!navigationRef.isReady()) return;
  // A tab lies inside "Main", which may be covered; `pop` returns to an open screen instead of stacking a second copy.
  const action = isTabRoute(name)
    ? CommonActions.navigate('Main', { screen: name, params }, { pop: true })
    : CommonActions.navigate(name, params, { pop: true });
  navigationRef.dispatch(action);
}

/** Opens a route of the bottom-sheet or stack-modal groups. */
export const openBottomSheet = <Name extends RouteName>(...target: Target<Name>) => navigate<Name>(...target);

export function push<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

export function replace<Name extends RouteName>(...[name, params]: Target<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** A sheet swaps itself for another sheet. */
export const replaceToBottomSheet = replace;
/** A sheet swaps itself for a full-height card. */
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

/** Takes one route away, whatever lies on top by then. */
export function leaveRoute(key: string) {
  if (!navigationRef.isReady()) return;
  const target = findNavigatorKey(({ routes }) => routes.some((route) => route.key === key));
  if (target) navigationRef.dispatch({ ...StackActions.pop(), source: key, target });
}

/** Replaces the whole state, nested navigators included. */
export function resetRoot(state: PartialState<NavigationState> = EMPTY_STATE) {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
}
/** The root navigator holds all others, so its state is the whole one. */
export const reset = resetRoot;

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
export const toggleDrawer = () => dispatchToDrawer(DrawerActions.toggleDrawer());

/** The name of the deepest focused route. */
export function getActiveRouteName(state: AnyState): string | undefined {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? getActiveRouteName(route.state) : route?.name;
}

/** A copy of the state without any route of that name, at every depth. */
export function removeRouteFromState<State extends AnyState>(state: State, name: string): State {
  if (!state.routes) return state;
  const routes = state.routes
    .filter((route) => route.name !== name)
    .map((route) => (route.state ? { ...route, state: removeRouteFromState(route.state, name) } : route));
  const index = Math.min(state.index ?? routes.length - 1, routes.length - 1);
  return { ...state, routes, index } as State;
}
