/*
 * Checks that a slash typed inside a text is recognised, with a small stateful hook playing the
 * parent that owns the value.
 */
import { act, renderHook } from '@testing-library/react';
import { type PropsWithChildren, useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import '@/core/store/team/team';
import '@/features/contacts/state/contacts';
import { useSuggestingField } from './useSuggestingField';

jest.mock('@/core/store/team/useMembers', () => ({ useMembers: jest.fn() }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

function useField() {
  const [value, onChange] = useState('Hello , how are you?');
  // Without a `contactId` the field never looks for a command.
  return useSuggestingField({ value, onChange, contactId: 'ada' });
}

test('a slash in the middle of a text begins a command, also if text and caret are reported together as on Android', () => {
  const { result } = renderHook(useField, { wrapper });
  const { onChangeText, onSelectionChange } = result.current.field;
  const caret = 'Hello /'.length;
  act(() => {
    onChangeText('Hello /, how are you?');
    const nativeEvent = { selection: { start: caret, end: caret } };
    // Both handlers come from the same render, so `value` here still lacks the slash. The hook
    // must pair caret 7 with the text just stored by `onChangeText`; with the old text it would
    // take the caret to be at the end.
    onSelectionChange({ nativeEvent } as TextInputSelectionChangeEvent);
  });
  expect(result.current.isCommandOpen).toBe(true);
});
