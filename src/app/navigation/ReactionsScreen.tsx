import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { lazyScreen } from './lazyScreen';

const OfConversation = lazyScreen(() => import('@/features/timeline/screens/ReactionsSheet'));
const OfTeamchat = lazyScreen(() => import('@/features/teamchat/screens/ReactionsSheet'));

/** Shows the reactions to a message or a note. The team chat keeps its messages elsewhere and has its own component. */
export function ReactionsScreen() {
  const { variant } = useRoute<RouteProp<RouteParams, 'Reactions'>>().params;
  return variant === 'v2teamchat' ? <OfTeamchat /> : <OfConversation />;
}
