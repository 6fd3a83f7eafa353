import { useEffect, useEffectEvent } from 'react';
import { useChatRoute } from './useChatRoute';

type Item = {
  /** The ids of the entry and of its files. */
  ids: readonly string[];
  isVisible: boolean;
};

/** Whether the conversation was opened to show this item. False again as soon as the item has been visible. */
export function useSearchedMessageHighlight({ ids, isVisible }: Item): boolean {
  const { params, setParams } = useChatRoute();
  const { isFromSearch, messageId, attachmentId } = params;
  const isTarget = Boolean(isFromSearch) && [messageId, attachmentId].some((id) => id && ids.includes(id));
  const endJump = useEffectEvent(() => setParams({ messageId: undefined, attachmentId: undefined }));
  useEffect(() => {
    if (isTarget && isVisible) endJump();
  }, [isTarget, isVisible]);
  return isTarget;
}
