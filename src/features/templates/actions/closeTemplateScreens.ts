import type { NavigationState } from '@react-navigation/native';
import { navigationRef, pop } from '@/core/navigation/navigationService';

const isTemplateScreen = (name: string) => name === 'ComposeTemplate' || name === 'SelectTemplate';

/** The routes of the innermost navigator that contains the visible screen. */
function getRoutes(state: NavigationState): NavigationState['routes'] {
  const inner = state.routes[state.index]?.state;
  return inner ? getRoutes(inner as NavigationState) : state.routes;
}

/** Closes the template's screen, and the list of templates below it if it is open. */
export function closeTemplateScreens() {
  const state = navigationRef.getRootState();
  if (!state) return;
  const routes = getRoutes(state);
  const count = routes.length - 1 - routes.findLastIndex(({ name }) => !isTemplateScreen(name));
  if (count > 0) pop(count);
}
