/*
 * Tests what becomes of picked files when the composer changes while a picker is open. Each test
 * mounts the hook for its own composer id, changes the store or the session as another part of the
 * app would, and then lets the picker return.
 */
import { act, renderHook } from '@testing-library/react';
import { signOut } from '@/core/session/signOut';
import { store } from '@/core/store/store';
import type { LocalAttachment } from '@/model/files';
import { withStore } from '../../../../test/withStore';
import { continueConversation } from '../actions/newConversation';
import { filesUploaded, write } from '../state/composers';
import { getFiles } from '../state/selectors';
import { useAttachments } from './useAttachments';

const file = (id: string): LocalAttachment => ({ id, name: id, uri: `file:${id}`, type: 'image/png' });

test('the list of a picker replaces the files it was opened with, and no file that has come since', () => {
  const { result } = renderHook(() => useAttachments('chat'), withStore);
  const [kept, unticked] = [file('kept'), file('unticked')];
  act(() => result.current.setAttachments(() => [kept, unticked]));
  // Kept from this render on purpose, as an open picker would. It still compares with the two
  // files of that moment, whatever the store holds later.
  const { replaceAttachments } = result.current;

  // A draft has uploaded the files, and a message that could not be sent has returned with its own.
  const uploads = [kept, unticked].map(({ id }) => ({ id, fileId: `stored ${id}` }));
  // Puts other objects with the same ids in the store, so "kept" can be found again only by its
  // id.
  act(() => void store.dispatch(filesUploaded({ id: 'chat', uploads })));
  act(() => void store.dispatch(write({ id: 'chat', files: [file('returned'), ...result.current.attachments] })));
  // "returned" was not there when the picker opened, so it stays in front and its copy in the list
  // is left out. "unticked" is missing from the list and goes.
  act(() => replaceAttachments([kept, file('picked'), file('returned')]));
  expect(result.current.attachments.map(({ id }) => id)).toEqual(['returned', 'kept', 'picked']);
});

test('files that were sent while a picker was open do not come back with its list', () => {
  const { result } = renderHook(() => useAttachments('sent'), withStore);
  const [sent, unticked] = [file('sent'), file('unticked')];
  act(() => result.current.setAttachments(() => [sent, unticked]));
  const { replaceAttachments } = result.current;

  act(() => void store.dispatch(write({ id: 'sent', files: [] })));
  // The same id in another object counts as a new choice. "sent" is still the old object and no
  // longer in the store, so it is dropped.
  const tickedAgain = { ...unticked };
  act(() => replaceAttachments([sent, tickedAgain, file('picked')]));
  expect(result.current.attachments.map(({ id }) => id)).toEqual(['unticked', 'picked']);
});

test('a file that was being picked while a first message created the conversation is in its composer', () => {
  const { result } = renderHook(() => useAttachments('new:a'), withStore);
  // The hook keeps the id "new:a", yet the file must land under "a".
  continueConversation('new:a', 'a');
  act(() => result.current.setAttachments(() => [file('picked')]));
  expect(getFiles(store.getState(), 'a')).toEqual([file('picked')]);
});

test('a file whose picker was still open at the sign-out is not in the next user’s composer', async () => {
  const { result } = renderHook(() => useAttachments('left'), withStore);
  await signOut();
  // The hook was mounted before the sign-out and remembers that session, so the late file is
  // ignored.
  await act(async () => result.current.pick(async () => [file('picked')]));
  expect(getFiles(store.getState(), 'left')).toEqual([]);
});
