import type { NavigationState } from '@react-navigation/native';
import { navigationRef, pop } from '@/core/navigation/navigationService';

const isTemplateScreen = (name: string) => name === 'ComposeTemplate' || name === 'SelectTemplate';

/** The stack of the screen on top: navigators lie inside each other. */
function getRoutes(state: NavigationState): NavigationState['routes'] {
  const inner = state.routes[state.index]?.state;
  return inner ? getRoutes(inner as NavigationState) : state.routes;
}

/** Back to the conversation, whether the template was chosen from the list or opened again. */
export function closeTemplateScreens() {
  const state = navigationRef.getRootState();
  if (!state) return;
  const routes = getRoutes(state);
  const count = routes.length - 1 - routes.findLastIndex(({ name }) => !isTemplateScreen(name));
  if (count > 0) pop(count);
}
