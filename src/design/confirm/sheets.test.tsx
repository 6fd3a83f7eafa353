/*
 * Opens the sheets as real routes and checks how often their callbacks run and which routes
 * remain. Most presses are doubled, because a sheet is still on screen while it closes and must
 * ignore the second press. Each test calls `start` for itself and reads the route list through
 * `routes`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { pressTwice } from '../../../test/pressTwice';
import { renderRoutes } from '../../../test/renderRoutes';
import MessageQuickActions from '../quickActions/MessageQuickActions';
import QuickActions from '../quickActions/QuickActions';
import { reactionHandlers } from '../quickActions/reactionHandlers';
import SingleSelectBottomSheet from '../select/SingleSelectBottomSheet';
import AsyncConfirm from './AsyncConfirm';
import Confirm from './Confirm';

const start = () => renderRoutes({ Confirm, AsyncConfirm, QuickActions, MessageQuickActions, SingleSelectBottomSheet });

/**
 * Waits for the button, since a sheet may not be there at once after it was opened.
 */
const button = (name: string) => screen.findByRole('button', { name });
const ONLY_MAIN = ['Main'];

// The second sheet is opened while the first may still be closing. Had the confirmation closed
// whichever route is on top, `QuickActions` would be missing from the list.
test('a double press confirms once, and closes only the sheet of the confirmation', async () => {
  const { open, routes } = start();
  const onConfirmed = jest.fn();
  await open('Confirm', { buttonProps: { label: 'Send' }, onConfirmed });
  await pressTwice(await button('Send'));
  await open('QuickActions', { vertical: [{ title: 'Above' }] });
  await waitFor(() => expect(routes()).toEqual(['Main', 'QuickActions']));
  expect(onConfirmed).toHaveBeenCalledTimes(1);
});

test('an asynchronous confirmation stays open after a failure, to be repeated, and closes after a success', async () => {
  const { open, routes } = start();
  // Each call of `onConfirmed` adds a function that settles its promise: `ends[0]` answers the
  // first attempt, `ends[1]` the second.
  const ends: ((isDone: boolean) => void)[] = [];
  const onConfirmed = jest.fn(
    () => new Promise<void>((resolve, reject) => ends.push((isDone) => (isDone ? resolve() : reject()))),
  );
  await open('AsyncConfirm', { buttonProps: { label: 'Delete' }, onConfirmed });

  await pressTwice(await button('Delete'));
  // The promise is still pending here, so the second press met a busy sheet and was dropped.
  await screen.findByRole('progressbar', { name: 'Delete' });
  expect(onConfirmed).toHaveBeenCalledTimes(1);
  // The rejection is caught by the sheet, which stays in the list and accepts another press.
  await act(async () => ends[0]?.(false));
  expect(routes()).toEqual(['Main', 'AsyncConfirm']);

  await pressTwice(await button('Delete'));
  await screen.findByRole('progressbar', { name: 'Delete' });
  await act(async () => ends[1]?.(true));
  await waitFor(() => expect(routes()).toEqual(ONLY_MAIN));
  expect(onConfirmed).toHaveBeenCalledTimes(2);
});

test('an action closes its sheet itself and runs once; an entry without an action only closes the sheet', async () => {
  const { open, routes } = start();
  const stay = jest.fn();
  // The sheet hands its close function to the action. This one calls it, while `stay` ignores it
  // and leaves the sheet open.
  const leave = jest.fn((close: () => void) => close());
  await open('QuickActions', {
    horizontal: [{ title: 'Stay', onPress: stay }],
    vertical: [{ title: 'Leave', onPress: leave }],
  });
  fireEvent.click(await button('Stay'));
  expect(routes()).toEqual(['Main', 'QuickActions']);
  await pressTwice(await button('Leave'));
  // The sheet is already closing, so this press must not count: `stay` ends with one call, not
  // two.
  fireEvent.click(await button('Stay'));
  await waitFor(() => expect(routes()).toEqual(ONLY_MAIN));
  expect([stay.mock.calls.length, leave.mock.calls.length]).toEqual([1, 1]);

  await open('QuickActions', { vertical: [{ title: 'Nothing' }] });
  fireEvent.click(await button('Nothing'));
  await waitFor(() => expect(routes()).toEqual(ONLY_MAIN));
});

test('a quick reaction calls the handler for the kind of its message', async () => {
  const { open } = start();
  // The mock takes the entry whose key equals the `variant` of the message below.
  reactionHandlers.inbox = jest.fn();
  const quickSelect = { conversationId: 'c', messageId: 'm', variant: 'inbox' };
  await open('MessageQuickActions', { quickSelect });
  await pressTwice(await button('🎉'));
  expect(reactionHandlers.inbox).toHaveBeenCalledTimes(1);
  expect(reactionHandlers.inbox).toHaveBeenCalledWith('🎉', quickSelect);
});

// `h` is selected at the start, so a press on Hours reports undefined and a press on Days reports
// `d`.
test.each([
  ['the chosen option clears the choice', 'Hours', undefined],
  ['another option chooses it', 'Days', 'd'],
])('in a sheet with options, a press on %s', async (_, name, id) => {
  const { open } = start();
  const onSelect = jest.fn();
  const data = [
    { id: 'h', name: 'Hours' },
    { id: 'd', name: 'Days' },
  ];
  await open('SingleSelectBottomSheet', { data, selectedId: 'h', onSelect });
  await pressTwice(await screen.findByRole('radio', { name }));
  // Comparing the whole list of calls checks the argument and also that the double press selected
  // once.
  expect(onSelect.mock.calls).toEqual([[id]]);
});
