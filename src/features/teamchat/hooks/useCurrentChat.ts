import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/core/store/store';
import { isGroupChat } from '../logic/chatTypes';
import { getChat } from '../state/selectDirects';
import { useCloseLostChat } from './useCloseLostChat';
import { useTeamchatRoute } from './useTeamchatRoute';

/**
 * The chat of the open screen, which its timeline loads. A link does not tell the type of the chat, so this sets it in
 * the route when it is known.
 */
export function useCurrentChat() {
  const { params, setParams } = useTeamchatRoute();
  const { id = '', type } = params;
  const chat = useAppSelector((state) => getChat(state, id, type ?? null));

  const storeType = useEffectEvent(() => setParams({ type: isGroupChat(chat) ? 'group' : 'direct' }));
  const isUnknown = !!chat && !type;
  useEffect(() => {
    if (isUnknown) storeType();
  }, [isUnknown]);

  useCloseLostChat(chat);
  return { id, chat };
}
