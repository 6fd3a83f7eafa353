import { fireEvent, render, screen } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import type { ChatListHandle } from '@/design/lists/chatListHandle';
import { OpenChatLists } from '@/design/lists/OpenChatLists';
import { useListRegistration } from './useListRegistration';

const lists = new OpenChatLists();
const handle = {} as ChatListHandle;

function List() {
  const { register, isReady, onReady } = useListRegistration(lists, 'a');
  useImperativeHandle(register, () => handle, []);
  return (
    <button type="button" onClick={onReady}>
      {isReady ? 'Ready' : 'Not ready'}
    </button>
  );
}

test('after the upper one of two screens of a conversation has closed, the lower one has its list', () => {
  const [lower, upper] = [{}, {}] as [ChatListHandle, ChatListHandle];
  for (const list of [lower, upper]) lists.add(new Map([['b', list]]));
  expect(lists.get('b')).toBe(upper);
  lists.remove('b', upper);
  expect(lists.get('b')).toBe(lower);
});

test('a list is registered while it is mounted, and stays ready when it renders again', () => {
  const { rerender, unmount } = render(<List />);
  expect(lists.get('a')).toBe(handle);
  fireEvent.click(screen.getByRole('button'));
  rerender(<List />);
  screen.getByText('Ready');
  unmount();
  expect(lists.get('a')).toBeUndefined();
});
