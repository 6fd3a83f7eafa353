import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/store';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import type { LocalAttachment } from '@/model/files';
import { restoreInterrupted } from '../actions/interruptedSends';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { restoreSubject } from '../actions/unsentMessage';
import { getIsTimelineLoaded } from '../state/selectors';

type Change = LocalAttachment[] | ((attachments: LocalAttachment[]) => LocalAttachment[]);

/**
 * What the composer of a conversation needs beside its text, which is the conversation's `chatsDraft`.
 *
 * `sendMessage()` takes no text and no receiver: it sends what is kept under the conversation's id to the conversation
 * with that id, whatever screen is open by then. The composer is empty at once. It settles with true when the platform
 * has the message; otherwise the user has been told, and text, files, subject and reply target are back.
 */
export function useSendMessage(conversationId: string) {
  const attachments = unsentFiles.useValue(conversationId);
  useEffect(() => restoreSubject(conversationId), [conversationId]);
  const isLoaded = useAppSelector((state) => getIsTimelineLoaded(state, conversationId));
  useEffect(() => {
    if (isLoaded) restoreInterrupted(conversationId);
  }, [conversationId, isLoaded]);
  return {
    attachments,
    setAttachments: (change: Change) => {
      const next = typeof change === 'function' ? change(unsentFiles.get(conversationId)) : change;
      unsentFiles.set(conversationId, next);
    },
    sendMessage: () => sendUnsentMessage(conversationId),
  };
}
