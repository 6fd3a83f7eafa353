/*
 * Mounts a small list component against one shared registry and checks that its handle is found
 * only while it is mounted, and that readiness survives another render.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import type { ChatListHandle } from '@/design/lists/chatListHandle';
import { OpenChatLists } from '@/design/lists/OpenChatLists';
import { useListRegistration } from './useListRegistration';

const lists = new OpenChatLists();
const handle = {} as ChatListHandle;

function List() {
  const { register, isReady, onReady } = useListRegistration(lists, 'a');
  // React attaches again when `register` itself changes, despite the empty list, so an unstable
  // function would reset readiness here.
  useImperativeHandle(register, () => handle, []);
  return (
    <button type="button" onClick={onReady}>
      {isReady ? 'Ready' : 'Not ready'}
    </button>
  );
}

test('a list is registered while it is mounted, and stays ready when it renders again', () => {
  const { rerender, unmount } = render(<List />);
  expect(lists.get('a')).toBe(handle);
  fireEvent.click(screen.getByRole('button'));
  rerender(<List />);
  screen.getByText('Ready');
  unmount();
  expect(lists.get('a')).toBeUndefined();
});
