import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';

type AnyState = NavigationState | PartialState<NavigationState>;
type ChatRoute = { key?: string; params: ChatRouteParams };

function findChatRoute(state: AnyState | undefined, conversationId: string): ChatRoute | undefined {
  for (const route of state?.routes ?? []) {
    const params = route.params as ChatRouteParams | undefined;
    if (route.name === 'Chat' && params?.conversationId === conversationId) return { key: route.key, params };
    const nested = findChatRoute(route.state, conversationId);
    if (nested) return nested;
  }
  return undefined;
}

const findOpen = (conversationId: string) =>
  navigationRef.isReady() ? findChatRoute(navigationRef.getRootState(), conversationId) : undefined;

/** The route parameters of the conversation's screen. `undefined` if no such screen is open, not even below others. */
export const getChatParams = (conversationId: string) => findOpen(conversationId)?.params;

/** Changes the route parameters of the conversation's screen. Returns false if no such screen is open. */
export function setChatParams(conversationId: string, params: Partial<ChatRouteParams>): boolean {
  const route = findOpen(conversationId);
  if (!route) return false;
  navigationRef.dispatch({ ...CommonActions.setParams(params), source: route.key });
  return true;
}
