import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import { useDynamicHeader } from '@/design/headers/useDynamicHeader';
import { getInboxConversationById, getIsConversationTemporary } from '@/features/inbox/state/selectors';
import { useChatRoute } from '../../hooks/useChatRoute';
import { FirstMessages } from './FirstMessages';
import { FurtherLoads } from './FurtherLoads';
import { TimelineHeader } from './TimelineHeader';
import { TimelineList } from './TimelineList';

const header = <TimelineHeader />;

/** The timeline of the open conversation. It also sets the header of the screen. */
export function Timeline() {
  const { conversationId = '' } = useChatRoute().params;
  const isTemporary = useAppSelector((state) => getIsConversationTemporary(state, conversationId));
  const isUnknown = useAppSelector((state) => !getInboxConversationById(state, conversationId)?.type);
  useDynamicHeader(header);

  // The other data waits until the newest entries are visible: handling so many answers would delay them. But a
  // conversation that is not known yet, for example from a link, needs its details at once, and a new one has no list that
  // could call `onSettled`.
  const [loadedId, setLoadedId] = useState('');
  const isUrgent = isTemporary || isUnknown;
  if (isUrgent && loadedId !== conversationId) setLoadedId(conversationId);

  if (!conversationId) return null;
  return (
    <>
      {/* A new conversation has no timeline on the platform yet. */}
      {isTemporary ? (
        <FirstMessages conversationId={conversationId} />
      ) : (
        <TimelineList
          key={conversationId}
          conversationId={conversationId}
          onSettled={() => setLoadedId(conversationId)}
        />
      )}
      {loadedId === conversationId && <FurtherLoads conversationId={conversationId} />}
    </>
  );
}
