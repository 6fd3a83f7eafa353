import { useEffect, useRef, useState } from 'react';
import type { ScrollToEndHandle } from '../components/activity/ScrollToEnd';
import { isFarFromEnd } from '../logic/isFarFromEnd';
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
    const isFar = isFarFromEnd(distance, isVisible);
    if (isFar === isVisible) return;
    ref.current?.setIsVisible(isFar);
    setIsVisible(isFar);
  };
  return { onScroll, isVisible, ref };
}
