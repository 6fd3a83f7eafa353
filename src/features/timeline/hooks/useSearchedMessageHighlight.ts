import { useEffect, useEffectEvent } from 'react';
import { useChatRoute } from './useChatRoute';

type Item = {
  /** Of the entry and its files. */
  ids: readonly string[];
  isVisible: boolean;
};

/** Tells whether the conversation was opened at this item. It no longer is once the item has been seen. */
export function useSearchedMessageHighlight({ ids, isVisible }: Item): boolean {
  const { params, setParams } = useChatRoute();
  const { isFromSearch, messageId, attachmentId } = params;
  const isTarget = Boolean(isFromSearch) && [messageId, attachmentId].some((id) => id && ids.includes(id));
  const letGo = useEffectEvent(() => setParams({ messageId: undefined, attachmentId: undefined }));
  useEffect(() => {
    if (isTarget && isVisible) letGo();
  }, [isTarget, isVisible]);
  return isTarget;
}
