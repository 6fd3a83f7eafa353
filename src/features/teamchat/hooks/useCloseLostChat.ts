import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import type { V2Chat } from '@/model/teamChat';

/** Closes a screen whose group is deleted, or that the user is taken out of: nobody can write there any more. */
export function useCloseLostChat(chat: V2Chat | null) {
  const [wasThere, setWasThere] = useState(false);
  if (chat && !wasThere) setWasThere(true);
  // Sheets above go first.
  const isLost = useIsFocused() && wasThere && !chat;
  const close = useEffectEvent(useLeaveRoute());
  useEffect(() => {
    if (isLost) close();
  }, [isLost]);
}
