/*
 * Checks when the bug report form shows its errors and what it counts as filled in, by calling the
 * hook without a screen.
 */
import { act, renderHook } from '@testing-library/react';
import { useBugReportForm } from './useBugReportForm';

const EMPTY = 'Please fill in this field';

test('blank texts count as missing, and each change after the first attempt to send is checked', () => {
  const { result } = renderHook(useBugReportForm);
  // 80 spaces reach the minimum length, so only the check for blank text can refuse them.
  act(() => result.current.change({ category: 'OTHER', title: ' ', description: ' '.repeat(80) }));
  expect(result.current.problems).toEqual({});
  act(() => expect(result.current.submit()).toBe(false));
  expect(result.current.problems).toMatchObject({ title: EMPTY, description: EMPTY });

  act(() => result.current.change({ title: 'X', description: 'x'.repeat(79) }));
  expect(result.current.problems).toMatchObject({ title: false, description: 'Please enter at least 80 characters' });
  act(() => result.current.change({ description: 'x'.repeat(80) }));
  // Needs an act of its own: submit judges the values of the latest render.
  act(() => expect(result.current.submit()).toBe(true));
});

test('a picker that returns an empty choice shows the error at once', () => {
  const { result } = renderHook(useBugReportForm);
  act(() => result.current.changeCategory('NOTIFICATIONS'));
  // Nothing was submitted, so only the chosen field is checked. `false` means checked and without
  // an error.
  act(() => result.current.choose('extra', { members: ['7'] }));
  expect(result.current.problems).toEqual({ extra: false });
  act(() => result.current.choose('extra', { members: [] }));
  expect(result.current.problems).toEqual({ extra: EMPTY });
});
