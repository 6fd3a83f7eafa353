import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollToEndHandle } from '../components/activity/ScrollToEnd';
import { getScrollToEndChange } from '../logic/getScrollToEndChange';
import { useChatRoute } from './useChatRoute';

/** Shows the way back to the newest entry while that is far away. */
export function useScrollToEnd() {
  const { isFromSearch = false, messageId, attachmentId } = useChatRoute().params;
  const ref = useRef<ScrollToEndHandle>(null);
  const distance = useRef(0);
  const [isVisible, setIsVisible] = useState(false);

  const update = () => {
    const change = getScrollToEndChange(distance.current);
    if (change === undefined) return;
    ref.current?.setIsVisible(change);
    setIsVisible(change);
  };
  const updateAtRest = useEffectEvent(update);
  const isAtFoundPlace = isFromSearch && !messageId && !attachmentId;
  useEffect(() => {
    if (isAtFoundPlace) ref.current?.setIsVisible(true);
    // The list may rest at its end already, and would never tell.
    else if (!isFromSearch) updateAtRest();
  }, [isAtFoundPlace, isFromSearch]);

  /** `next`: the distance from the newest end. */
  const onScroll = (next: number) => {
    distance.current = next;
    if (!isFromSearch) update();
  };
  return { onScroll, isVisible, ref };
}
