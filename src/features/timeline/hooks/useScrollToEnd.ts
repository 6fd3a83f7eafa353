import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollToEndHandle } from '../components/activity/ScrollToEnd';
import { getScrollToEndChange } from '../logic/getScrollToEndChange';
import { useChatRoute } from './useChatRoute';

/** Shows the button `ScrollToEnd` while the newest entry is far away. */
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
    // Check without a scroll event: the list may be at its end already.
    else if (!isFromSearch) updateAtRest();
  }, [isAtFoundPlace, isFromSearch]);

  /** `next` is the distance to the newest entry. */
  const onScroll = (next: number) => {
    distance.current = next;
    if (!isFromSearch) update();
  };
  return { onScroll, isVisible, ref };
}
