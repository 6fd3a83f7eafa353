import { useEffect, useEffectEvent } from 'react';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getChat as loadChat } from '../state/chatActions';
import { isGroupChat } from '../state/records';
import { getChat } from '../state/selectDirects';
import { useCloseLostChat } from './useCloseLostChat';
import { useTeamchatRoute } from './useTeamchatRoute';

/** The chat that the route names. Whoever came by a link does not say of which kind it is: then the route learns it. */
export function useOpenChat() {
  const { params, setParams } = useTeamchatRoute();
  const { id = '', type } = params;
  const chat = useAppSelector((state) => getChat(state, id, type ?? null));
  useLoads(() => (getChat(store.getState(), id, null) ? undefined : store.dispatch(loadChat(id))), {
    key: id,
    isQuiet: true,
  });

  const learnKind = useEffectEvent(() => setParams({ type: isGroupChat(chat) ? 'group' : 'direct' }));
  const isUnknown = !!chat && !type;
  useEffect(() => {
    if (isUnknown) learnKind();
  }, [isUnknown]);

  useCloseLostChat(chat);
  return { id, type, chat };
}
