import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import type { V2Chat } from '@/model/teamChat';

/** Closes the screen of a group when it is deleted or the user is removed from it. */
export function useCloseLostChat(chat: V2Chat | null) {
  const [wasThere, setWasThere] = useState(false);
  if (chat && !wasThere) setWasThere(true);
  // Wait for the focus: sheets above this screen have to close first.
  const isLost = useIsFocused() && wasThere && !chat;
  const close = useEffectEvent(useLeaveRoute());
  useEffect(() => {
    if (isLost) close();
  }, [isLost]);
}
