import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';

type AnyState = NavigationState | PartialState<NavigationState>;
type OpenRoute = { key?: string; name: string; params?: object };

/** All open screens, from the lowest to the one in front. */
const flatten = (state?: AnyState): OpenRoute[] =>
  (state?.routes ?? []).flatMap((route) => [route, ...flatten(route.state)]);
const getOpenRoutes = () => (navigationRef.isReady() ? flatten(navigationRef.getRootState()) : []);

const shows = ({ name, params }: OpenRoute, conversationId: string) =>
  name === 'Chat' && (params as ChatRouteParams | undefined)?.conversationId === conversationId;
/** If the conversation is open twice, the upper screen: only there can the user press something. */
const findOpen = (conversationId: string) => getOpenRoutes().findLast((route) => shows(route, conversationId));

/** The route parameters of the conversation's screen. `undefined` if no such screen is open, not even below others. */
export const getChatParams = (conversationId: string): ChatRouteParams | undefined => findOpen(conversationId)?.params;

const CHATS = ['Chat', 'TeamchatChat', 'Thread'];
/** The open conversation, chat or thread that no other one covers. Sheets above it do not count. */
export const getFrontChat = () => getOpenRoutes().findLast(({ name }) => CHATS.includes(name));

/** Whether no other conversation, chat or thread was opened above this one. */
export function isChatInFront(conversationId: string): boolean {
  const front = getFrontChat();
  return front !== undefined && shows(front, conversationId);
}

/** Changes the route parameters of the conversation's screen. Returns false if no such screen is open. */
export function setChatParams(conversationId: string, params: Partial<ChatRouteParams>): boolean {
  const route = findOpen(conversationId);
  if (!route) return false;
  navigationRef.dispatch({ ...CommonActions.setParams(params), source: route.key });
  return true;
}
