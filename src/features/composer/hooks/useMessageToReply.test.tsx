/*
 * Checks that an answered message outlives its removal from the timeline. The hook must first
 * render while the entry is stored, since it copies the entry then.
 */
import { act, renderHook } from '@testing-library/react';
import { store } from '@/core/store/store';
import { addEntityToChat, clearChat } from '@/features/timeline/state/chat';
import type { TimelineObject } from '@/model/timeline';
import { withStore } from '../../../../test/withStore';
import { write } from '../state/composers';
import { useMessageToReply } from './useMessageToReply';

test('the message being answered stays visible after a jump to newer entries, until it is no longer answered', () => {
  const entry = { timelineType: 'MESSAGE', id: 'old', timestamp: '2027-01-01T12:00:00.000Z' } as TimelineObject;
  store.dispatch(addEntityToChat({ id: 'chat', update: [entry] }));
  store.dispatch(write({ id: 'chat', replyTo: 'old' }));
  const { result } = renderHook(() => useMessageToReply('chat'), withStore);
  act(() => void store.dispatch(clearChat('chat')));
  expect(result.current.message).toMatchObject({ id: 'old' });
  // Empties `replyTo`, which then differs from the kept copy's id 'old', so the hook returns
  // undefined although it still holds the copy.
  act(() => result.current.remove());
  expect(result.current.message).toBeUndefined();
});
