/*
 * Checks that writing a message and writing a note both tell colleagues about it, at most once per
 * interval. The trigger is a mock handed in by context, while the store is the real one, because
 * the text and the user's id are read from it. The clock is faked, so a delayed call happens only
 * when a step moves the time.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beginWithPlatform } from '@/core/api/testing/platform';
import { TriggerContext } from '@/core/helpers/useTrigger';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { setDraft } from '../state/composers';
import { useMessage } from './useMessage';
import { useNoteEditor } from './useNoteEditor';
import { TYPING_INTERVAL } from './useTypingEvent';

beginWithPlatform();

const trigger = jest.fn();
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <TriggerContext value={{ trigger }}>{children}</TriggerContext>
  </Provider>
);

// The second row loads the profile before it fakes the clock, so real timers must be back by then.
afterEach(() => jest.useRealTimers());

test.each([
  ['CHAT', () => useMessage('a').setMessage],
  ['NOTE', () => useNoteEditor({ conversationId: 'a' }).updateContent],
])(
  'colleagues are told that the user is typing (%s), but not when a draft is shown, emptied or left',
  async (type, useWriting) => {
    const { id: userId } = await store.dispatch(getUserProfile()).unwrap();
    jest.useFakeTimers();
    trigger.mockClear();
    store.dispatch(setDraft({ id: 'a', value: 'Unfinished' }));
    const { result, unmount } = renderHook(useWriting, { wrapper });
    const write = (text: string) => act(() => result.current(text));
    const countAfterPause = () => {
      jest.advanceTimersByTime(TYPING_INTERVAL);
      return trigger.mock.calls.length;
    };
    expect(countAfterPause()).toBe(0);
    write('');
    write('C');
    expect(trigger).toHaveBeenCalledTimes(1);
    write('Ca');
    // "C" was announced at once. "Ca" fell into the same interval and is announced at its end,
    // which makes two.
    expect(countAfterPause()).toBe(2);
    expect(trigger).toHaveBeenLastCalledWith(
      'client-TYPING',
      expect.objectContaining({ conversationId: 'a', userId, type }),
    );
    // This change has to wait, and when its turn comes the text is empty, so the count stays at
    // two.
    write('Call');
    write('');
    expect(countAfterPause()).toBe(2);
    write('C');
    unmount();
    expect(countAfterPause()).toBe(2);
  },
);
