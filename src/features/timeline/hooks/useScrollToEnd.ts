import { useEffect, useRef, useState } from 'react';
import type { ScrollToEndHandle } from '../components/activity/ScrollToEnd';
import { getScrollToEndChange } from '../logic/getScrollToEndChange';
import { useChatRoute } from './useChatRoute';

/** Shows the way back to the newest entry while that is far away. */
export function useScrollToEnd() {
  const { isFromSearch = false, messageId, attachmentId } = useChatRoute().params;
  const ref = useRef<ScrollToEndHandle>(null);
  const [isVisible, setIsVisible] = useState(false);

  const isAtFoundPlace = isFromSearch && !messageId && !attachmentId;
  useEffect(() => {
    if (isAtFoundPlace) ref.current?.setIsVisible(true);
  }, [isAtFoundPlace]);

  /** `distance`: from the newest end. */
  const onScroll = (distance: number) => {
    if (isFromSearch) return;
    const change = getScrollToEndChange(distance);
    if (change === undefined) return;
    ref.current?.setIsVisible(change);
    setIsVisible(change);
  };
  return { onScroll, isVisible, ref };
}
