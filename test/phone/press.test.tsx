import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import '@/app/slices';
import { Press } from '@/design/buttons/Press';
import { Swipeable } from '@/features/inbox/components/cell/Swipeable';
import { MessagePress } from '@/features/teamchat/components/message/MessagePress';
import { withStore } from '../withStore';

test('screen readers reach the play button inside a message that can be pressed too', () => {
  const screen = render(
    <Press role="none" testID="MESSAGE" onPress={jest.fn()} onLongPress={jest.fn()}>
      <Press label="Play" onPress={jest.fn()} />
    </Press>,
  );
  // iOS hides everything inside an accessible element.
  expect(screen.getByTestId('MESSAGE').props.accessible).toBe(false);
  expect(screen.getByLabelText('Play').props.accessible).toBe(true);
});

/** As React Native's own components expect it. */
const touch = { persist() {}, dispatchConfig: {}, nativeEvent: {}, currentTarget: { measure() {} } };

const conversation = (
  <Swipeable key="row" id="a" control={null} onPress={jest.fn()}>
    <Text>Eve</Text>
  </Swipeable>
);

function draw(row: ReactNode) {
  jest.useFakeTimers();
  const screen = render(<GestureHandlerRootView>{row}</GestureHandlerRootView>, withStore);
  const getLook = () => JSON.stringify(screen.toJSON());
  return { text: screen.getByText('Eve'), getLook, unlit: getLook() };
}

test.each([
  ['conversation', conversation, ['pressIn', 'pressOut']],
  [
    'message of the team chat',
    <MessagePress key="row" onPress={jest.fn()}>
      <Text>Eve</Text>
    </MessagePress>,
    ['responderGrant', 'responderTerminate'],
  ],
] as const)('a %s lights up while it is held, but not when a scroll begins on it', (_, row, [begin, end]) => {
  const { text, getLook, unlit } = draw(row);
  const hold = (time: number) => {
    fireEvent(text, begin, touch);
    act(() => jest.advanceTimersByTime(time));
    const isLit = getLook() !== unlit;
    fireEvent(text, end, touch);
    act(() => jest.advanceTimersByTime(1000));
    expect(getLook()).toBe(unlit);
    return isLit;
  };
  expect({ scroll: hold(100), press: hold(200) }).toEqual({ scroll: false, press: true });
});

test('a conversation also lights up for a moment after a short tap', () => {
  const { text, getLook, unlit } = draw(conversation);
  for (const event of ['pressIn', 'pressOut', 'press']) fireEvent(text, event);
  expect(getLook()).not.toBe(unlit);
  act(() => jest.advanceTimersByTime(1000));
  expect(getLook()).toBe(unlit);
});
