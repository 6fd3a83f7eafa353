/*
 * Binds the listeners of the team chat to one channel. They are hooks, so none may be called under
 * a condition.
 */
import type { ListenerProps } from '../types';
import { useChat } from './useChat';
import { useGroups } from './useGroups';
import { useReactions } from './useReactions';
import { useTimeline } from './useTimeline';

/** Starts all listeners of the team chat. */
export function useTeamchatRealtime({ channel }: ListenerProps) {
  useReactions({ channel });
  useGroups({ channel });
  useChat({ channel });
  useTimeline({ channel });
}
